namespace KeepTheLamp;

/// <summary>One place on the map of a chapter. A tap tells what it asks and pays, also where the hero can't go yet.</summary>
public sealed class ChapterPlace : Component
{
    public Text title;
    public SceneObject wonMark;

    /// <summary>Marks the place that is next.</summary>
    public SceneObject glow;

    /// <summary>Lies over a place that the hero can't go to yet.</summary>
    public SceneObject night;

    /// <summary>The harder it is, the more of them show.</summary>
    public List<SceneObject> marks = [];

    private int index;

    public void Show(int checkPoint)
    {
        index = checkPoint;
        var (row, won) = (DungeonConfig.Instance.GetCheckPointInfo(index)!, CombatMgr.Instance.ServerMapIndex);
        title.text = row.Title;
        glow.SetActive(index == won);
        wonMark.SetActive(index < won);
        night.SetActive(index > won);
        for (var i = 0; i < marks.Count; i++) marks[i].SetActive(i < row.level);
        GuideMgr.Instance.RegisteGuide(GuideStep.OnMap(row.ID), SceneObject);
        if (index > won) title.color = Palette.Note;
    }

    public void OnClick() => ReadyFightUI.Open(index);
}
