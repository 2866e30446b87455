namespace KeepTheLamp;

/// <summary>The map of a chapter, with ten places along a path. Those that are won are lit.</summary>
public sealed class ChapterUI : Component
{
    /// <summary>The hero's head, which jumps on the next place.</summary>
    public SceneObject head;
    public Vector2 headOffset;
    public List<ChapterPlace> buildList = [];

    /// <summary>The lights in the rest of the city, which go on when the whole story is won.</summary>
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
