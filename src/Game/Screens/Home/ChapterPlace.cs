namespace KeepTheLamp;

/// <summary>One place on the map of a chapter. A tap tells what it asks and pays, also where the hero can't go yet.</summary>
public sealed class ChapterPlace : Component
{
    private static readonly Color Unlit = new(0.55f, 0.6f, 0.7f);

    public Image house;
    public Image thing;
    public Text title;
    public SceneObject glow;
    public SceneObject wonMark;

    /// <summary>The harder it is, the more of them show.</summary>
    public List<SceneObject> marks = [];

    private int index;

    public void Show(int checkPoint)
    {
        index = checkPoint;
        var (row, won) = (DungeonConfig.Instance.GetCheckPointInfo(index)!, CombatMgr.Instance.ServerMapIndex);
        title.text = row.name;
        glow.SetActive(index == won);
        wonMark.SetActive(index < won);
        for (var i = 0; i < marks.Count; i++) marks[i].SetActive(i < row.level);
        GuideMgr.Instance.RegisteGuide(GuideStep.OnMap(row.ID), SceneObject);
        if (index <= won) return;

        Tools.Instance.SetSpriteGray(house, true);
        Tools.Instance.SetSpriteGray(thing, true);
        house.color = thing.color = title.color = Unlit;
    }

    public void OnClick() => ReadyFightUI.Open(index);
}
