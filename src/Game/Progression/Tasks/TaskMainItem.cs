namespace KeepTheLamp;

/// <summary>The row of an entry in the log on the wall, with its time.</summary>
public sealed class TaskMainItem : Component
{
    private const string Portraits = "Img/Npc/HeadIcon_";

    public Image head;
    public Picture defaultHeadImg;
    public Text roleName;
    public Text content;
    public Text date;

    public void Show(TaskMainItemPb entry)
    {
        var row = IndexConfig.Instance.GetIndexInfoById(entry.id)!;
        content.text = row.Dec;
        head.picture = Resources.Load<Picture>(Portraits + row.face) ?? defaultHeadImg;
        roleName.text = string.Format(QuillBoxFacade.I18N.GetText("TaskUI_For"), Current.Hero.name);
        date.text = Invariant($"{DateTime.UnixEpoch.AddSeconds(entry.timeMark):yyyy-MM-dd}");
    }
}
