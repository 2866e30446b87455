namespace KeepTheLamp;

/// <summary>Chooses the skill of the account, and raises skills for chips.</summary>
public sealed class ChoiceSkillDialogMediator : QBMediatorBasic
{
    private static AppVo Account => VoManger.instance.appVo;

    /// <summary>It is owned, not mastered, and there are chips enough.</summary>
    public static bool CanLevelUp(string skill) =>
        Account.GetSkillNowLevel(skill) is > 0 and var level && level < MetaSkillConfig.instance.GetSkillMaxLevel(skill)
        && Account.GetItemVoNum(skill) >= CostOf(skill);

    public override void RegisterEvent()
    {
        QuillBoxFacade.NOTIFY.AddListener<string>(NotifyConfig.CHOICE_SKILL_DIALOG_CHOICE_ONE_SKILL, OnReceiveChoiceOneSkill);
        QuillBoxFacade.NOTIFY.AddListener<string>(NotifyConfig.CHOICE_SKILL_DIALOG_UPDATE_ONE_SKILL, OnReceiveUpdateOneSkill);
    }

    private static int CostOf(string skill) => MetaSkillConfig.instance.GetLevelUpChipCost(skill, Account.GetSkillNowLevel(skill));

    private static void OnReceiveChoiceOneSkill(string skill)
    {
        Account.choiceSkillMetaID = skill;
        QuillBoxFacade.NOTIFY.Broadcast(NotifyConfig.CHOICE_SKILL_DIALOG_ON_CHANGE);
    }

    private static void OnReceiveUpdateOneSkill(string skill)
    {
        if (!CanLevelUp(skill)) return;

        var cost = CostOf(skill);
        NetworkServerVerify.instance.OnLevelUpSkill(skill, () =>
        {
            Account.SubItemNum(cost, skill);
            Account.LevelUpSkill(skill);
            VoManger.instance.Save();
            ButtonEvents.Play(SoundManger.FX.SkillUp);
            QuillBoxFacade.NOTIFY.Broadcast(NotifyConfig.CHOICE_SKILL_DIALOG_ON_CHANGE);
        });
    }
}
