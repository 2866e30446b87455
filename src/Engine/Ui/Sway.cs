namespace KeepTheLamp.Engine;

/// <summary>Lets an object swing around its place, such as a lamp or a moth. It goes on while the game is paused.</summary>
public sealed class Sway : Component, IOnCanvas
{
    /// <summary>The time of one swing to both sides.</summary>
    public float seconds = 4;

    public float degrees;
    public Vector2 distance;

    private Vector2 place;
    private float angle;
    private double start;

    protected override void OnStart()
    {
        place = SceneObject.Rect.AnchoredPosition;
        angle = Transform.LocalAngle;
        // Each begins at another moment, so that a crowd doesn't sway in step.
        start = Dice.Range(0f, seconds);
    }

    protected override void OnFrame()
    {
        var swing = (float)Math.Sin((start + Time.RealNow) / seconds * 2 * Math.PI);
        if (distance != Vector2.Zero) SceneObject.Rect.AnchoredPosition = place + distance * swing;
        if (degrees != 0) Transform.LocalAngle = angle + degrees * swing;
    }
}
