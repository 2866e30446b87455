namespace KeepTheLamp;

/// <summary>One place on the map of a chapter. A tap shows its goal and rewards, even if the hero can't go there yet.</summary>
public sealed class ChapterPlace : Component
{
    public Text title;
    public SceneObject wonMark;

    /// <summary>Marks the place that is next.</summary>
    public SceneObject glow;

    /// <summary>Darkens a place to which the hero can't go yet.</summary>
    public SceneObject night;

    /// <summary>The skulls. More of them mean a harder place.</summary>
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
