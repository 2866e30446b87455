namespace KeepTheLamp;

/// <summary>Chooses one of the account's skills, and raises them for chips.</summary>
public sealed class ChoiceSkillDialogMediator : QBMediatorBasic
{
    /// <summary>Whether a skill can be raised: the player owns it, it isn't at its highest level, and there are enough chips.</summary>
    public static bool CanLevelUp(string skill) =>
        Current.Account.GetSkillNowLevel(skill) is > 0 and var level && level < MetaSkillConfig.instance.GetSkillMaxLevel(skill)
        && Current.Account.GetItemVoNum(skill) >= CostOf(skill);

    public override void RegisterEvent()
    {
        QuillBoxFacade.NOTIFY.AddListener<string>(NotifyConfig.CHOICE_SKILL_DIALOG_CHOICE_ONE_SKILL, OnReceiveChoiceOneSkill);
        QuillBoxFacade.NOTIFY.AddListener<string>(NotifyConfig.CHOICE_SKILL_DIALOG_UPDATE_ONE_SKILL, OnReceiveUpdateOneSkill);
    }

    private static int CostOf(string skill) => MetaSkillConfig.instance.GetLevelUpChipCost(skill, Current.Account.GetSkillNowLevel(skill));

    private static void OnReceiveChoiceOneSkill(string skill)
    {
        Current.Account.choiceSkillMetaID = skill;
        QuillBoxFacade.NOTIFY.Broadcast(NotifyConfig.CHOICE_SKILL_DIALOG_ON_CHANGE);
    }

    private static void OnReceiveUpdateOneSkill(string skill)
    {
        if (!CanLevelUp(skill)) return;

        var cost = CostOf(skill);
        NetworkServerVerify.instance.OnLevelUpSkill(skill, () =>
        {
            Current.Account.SubItemNum(cost, skill);
            Current.Account.LevelUpSkill(skill);
            VoManger.instance.Save();
            ButtonEvents.Play(SoundManger.FX.SkillUp);
            QuillBoxFacade.NOTIFY.Broadcast(NotifyConfig.CHOICE_SKILL_DIALOG_ON_CHANGE);
        });
    }
}
