namespace KeepTheLamp;

/// <summary>One skill: its level, its chips, and the button that raises or chooses it.</summary>
public sealed class ChoiceSkillListCellRender : Component
{
    public Image icon;
    public Text skillLevelTF;
    public Text descTF;
    public Text nextLvValTF;
    public SceneObject progressGroup;
    public Image progressImg;
    public Text progressNumTF;
    public Button upgradeBtn;
    public Button choiceBtn;
    public Text choiceBtnText;

    private string skill = "";

    public void Initialize(MetaSkill meta) => (skill, icon.picture) = (meta.ID, ItemArt.Icon(meta.ID));

    public void Refresh()
    {
        var (account, texts) = (Current.Account, QuillBoxFacade.I18N);
        var level = account.GetSkillNowLevel(skill);
        skillLevelTF.text = level > 0 ? $"Lv {level}" : "";
        descTF.text = $"{texts.NameOf(skill)} : {GameLogicUtils.GetSkillDesc(skill)}";
        nextLvValTF.text = GameLogicUtils.GetNextLvSkillDesc(skill);
        progressGroup.SetActive(level > 0);
        if (level > 0) ShowChips(level);

        var canRise = ChoiceSkillDialogMediator.CanLevelUp(skill);
        upgradeBtn.SceneObject.SetActive(canRise);
        choiceBtn.SceneObject.SetActive(!canRise);
        choiceBtn.interactable = level > 0;
        choiceBtnText.text = texts.GetText(
            level == 0 ? "Button_NotGain" : skill == account.choiceSkillMetaID ? "Button_AlreadyChoice" : "Button_Choice");
    }

    public void OnClickChoiceSkillBtn() => Announce(NotifyConfig.CHOICE_SKILL_DIALOG_CHOICE_ONE_SKILL);

    public void OnClickUpgradeBtn() => Announce(NotifyConfig.CHOICE_SKILL_DIALOG_UPDATE_ONE_SKILL);

    private void ShowChips(int level)
    {
        if (level >= MetaSkillConfig.instance.GetSkillMaxLevel(skill))
        {
            (progressImg.fillAmount, progressNumTF.text) = (1, QuillBoxFacade.I18N.GetText("Dialog_ChoiceSkill_01"));
            return;
        }
        var (owned, cost) = (Current.Account.GetItemVoNum(skill), MetaSkillConfig.instance.GetLevelUpChipCost(skill, level));
        (progressImg.fillAmount, progressNumTF.text) = (Math.Min(1, (float)owned / cost), $"{owned}/{cost}");
    }

    private void Announce(string wish)
    {
        ButtonEvents.Play(SoundManger.FX.GUI_Click);
        QuillBoxFacade.NOTIFY.Broadcast(wish, skill);
    }
}
