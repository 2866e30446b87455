namespace KeepTheLamp;

/// <summary>The map of a chapter: its ten places along a path, lit as far as the hero has come.</summary>
public sealed class ChapterUI : Component
{
    /// <summary>Jumps on the place that is next.</summary>
    public SceneObject head;
    public Vector2 headOffset;
    public List<ChapterPlace> buildList = [];

    /// <summary>What else lights up when the whole story is won: the rest of the city.</summary>
    public List<SceneObject> lights = [];

    protected override void OnStart()
    {
        var fights = CombatMgr.Instance;
        var first = fights.CurrentChapterIndex * DungeonConfig.CheckPointsPerChapter;
        for (var i = 0; i < buildList.Count; i++) buildList[i].Show(first + i);

        foreach (var light in lights) light.SetActive(fights.IsStoryWon);

        var next = buildList.ElementAtOrDefault(fights.CurrentMapIndex - first);
        head.SetActive(next != null);
        if (next == null) return;

        head.Rect.AnchoredPosition = next.SceneObject.Rect.AnchoredPosition + headOffset;
        head.Transform.TweenJumps(height: 10, jumps: 3, seconds: 2).Rounds(-1).Unscaled();
    }
}
