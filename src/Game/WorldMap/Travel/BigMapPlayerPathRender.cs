namespace KeepTheLamp;

/// <summary>Draws the path that the player is going to walk, with a mark at its end.</summary>
public sealed class BigMapPlayerPathRender : Component
{
    private Line mLineRender;
    private SceneObject mTargetPos;
    private Transform? mPlayer;

    // From the goal back to the player, so that the dashes stay where they are while he walks.
    private List<Vector2> Points => mLineRender.Points;

    protected override void OnCreate()
    {
        mLineRender = GetComponent<Line>()!;
        mTargetPos = SceneObject.Find("TargetPos")!;
        Stop();
    }

    protected override void OnLateFrame()
    {
        if (mPlayer != null) Points[^1] = mPlayer.Position;
    }

    public void RenderPath(Transform player, QBIntVector2[] paths)
    {
        mPlayer = player;
        Points.Clear();
        Points.AddRange(Enumerable.Reverse(paths).Select(BigMapUtils.GetTileCenterPos));
        mTargetPos.Transform.Position = Points[0];
        mTargetPos.SetActive(paths.Length > 1);
    }

    public void PassTile() => Points.RemoveAt(Points.Count - 1);

    public void Stop()
    {
        mPlayer = null;
        Points.Clear();
        mTargetPos.SetActive(false);
    }
}
