namespace KeepTheLamp;

/// <summary>Draws the path that the player is going to walk, with a mark at its end.</summary>
public sealed class BigMapPlayerPathRender : Component
{
    private Line line;
    private SceneObject goalMark;
    private Transform? walker;

    // From the goal back to the player, so that the dashes stay where they are while he walks.
    private List<Vector2> Points => line.Points;

    protected override void OnCreate()
    {
        line = GetComponent<Line>()!;
        goalMark = SceneObject.Find("TargetPos")!;
        Stop();
    }

    protected override void OnLateFrame()
    {
        if (walker != null) Points[^1] = walker.Position;
    }

    public void RenderPath(Transform player, QBIntVector2[] paths)
    {
        walker = player;
        Points.Clear();
        Points.AddRange(Enumerable.Reverse(paths).Select(BigMapUtils.GetTileCenterPos));
        goalMark.Transform.Position = Points[0];
        goalMark.SetActive(paths.Length > 1);
    }

    public void PassTile() => Points.RemoveAt(Points.Count - 1);

    public void Stop()
    {
        walker = null;
        Points.Clear();
        goalMark.SetActive(false);
    }
}
