namespace KeepTheLamp;

/// <summary>The row of a skill in <see cref="SkillUI"/>. For a skill that isn't earned yet, it shows only a hint.</summary>
public sealed class SkillListItem : Component
{
    public Button clickBtn;
    public Image skillIcon;
    public Text nameTxt, lvTxt, descTxt, hideDesc;
    public SceneObject skillInfos, hidePanel, lockIcon, selectItem;

    public void Show(SkillState skill, bool isSelected)
    {
        skillInfos.SetActive(!skill.IsHidden);
        hidePanel.SetActive(skill.IsHidden);
        selectItem.SetActive(isSelected);
        clickBtn.interactable = !(skill.IsHidden && skill.IsTaught);
        if (skill.IsHidden)
        {
            hideDesc.text = skill.IsTaught ? skill.WaitText : LanguageConfig.Instance.GetUIStr(skill.Info.hideDesc);
            return;
        }

        skillIcon.picture = skill.Picture;
        (nameTxt.text, descTxt.text) = (skill.Name, skill.Describe(skill.Level));
        lvTxt.text = skill.Level > 0 ? $"{skill.Level}/{skill.Cap}" : "";
        lockIcon.SetActive(skill.Level == 0);
    }
}
