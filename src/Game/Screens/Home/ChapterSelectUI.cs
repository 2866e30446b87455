namespace KeepTheLamp;

/// <summary>The choice of a chapter, with its description. The map at home shows the chosen one at once.</summary>
public sealed class ChapterSelectUI : BaseUI
{
    public SceneObject list;
    public ObjectTemplate cellPrefab;
    public Image picture;
    public Text chapterName;
    public Text level;
    public Text finish;
    public Image finishBar;
    public Text desc;
    public RewardCells prizes;

    private readonly List<Toggle> rows = [];

    protected override void OnCreate()
    {
        base.OnCreate();
        foreach (var chapter in DungeonConfig.Instance.chapter)
        {
            var row = cellPrefab.Copy<Toggle>(list);
            row.SceneObject.Name = chapter.chapterPrefab;
            row.Changed = _ => Choose(chapter);
            QBGUIHelper.SetText(row.SceneObject.Find("Text")!, chapter.Title);
            rows.Add(row);
        }
    }

    protected override void OnActive()
    {
        base.OnActive();
        Listen(DelegateMgr.Instance.ChangeCharpterListener, UpdateView);
        UpdateView();
    }

    private static void Choose(ChapterInfo chapter)
    {
        ButtonEvents.Play(SoundManger.FX.GUI_Click);
        CombatMgr.Instance.CurrentChapterIndex = chapter.ID - 1;
    }

    private void UpdateView()
    {
        const int Places = DungeonConfig.CheckPointsPerChapter;
        var index = CombatMgr.Instance.CurrentChapterIndex;
        var chapter = DungeonConfig.Instance.GetChapterInfoByIndex(index)!;
        for (var i = 0; i < rows.Count; i++) rows[i].SetSilently(i == index);

        picture.picture = Resources.Load<Picture>("Img/Chapter/" + chapter.chapterPrefab);
        (chapterName.text, desc.text) = (chapter.name, chapter.introduce);
        level.text = string.Format(QuillBoxFacade.I18N.GetText("ChapterSelectUI_Strength"), chapter.CE);
        var won = Math.Clamp(CombatMgr.Instance.ServerMapIndex - index * Places, 0, Places);
        finish.text = string.Format(QuillBoxFacade.I18N.GetText("ChapterSelectUI_Won"), won);
        finishBar.fillAmount = (float)won / Places;
        prizes.Clear();
        foreach (var id in chapter.prize) prizes.AddItem(id);
    }
}
