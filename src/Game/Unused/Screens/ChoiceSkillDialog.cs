namespace KeepTheLamp;

/// <summary>
/// The list of the account's skills. One of them is chosen, and each can be raised with its own chips. Only scripts open it.
/// </summary>
public sealed class ChoiceSkillDialog : QBDialogBasic
{
    public ObjectTemplate SkillCellRenderPrefab;
    public SceneObject listRoot;
    public Image leftIcon;
    public Text leftSkillNameTF;
    public Text leftSkillDescTF;

    private readonly List<ChoiceSkillListCellRender> cells = [];

    public override void Initialize()
    {
        foreach (var skill in MetaSkillConfig.instance.skillList)
        {
            var cell = SkillCellRenderPrefab.Copy<ChoiceSkillListCellRender>(listRoot);
            cell.SceneObject.Name = skill.ID;
            cell.Initialize(skill);
            cells.Add(cell);
        }
    }

    public override void OnShow() => Refresh();

    protected override void OnActive() => Listen(QuillBoxFacade.NOTIFY.On(NotifyConfig.CHOICE_SKILL_DIALOG_ON_CHANGE), Refresh);

    private void Refresh()
    {
        foreach (var cell in cells) cell.Refresh();

        var chosen = Current.Account.choiceSkillMetaID;
        leftIcon.picture = ItemArt.Icon(chosen);
        leftSkillNameTF.text = QuillBoxFacade.I18N.NameOf(chosen);
        leftSkillDescTF.text = GameLogicUtils.GetSkillDesc(chosen);
    }
}
