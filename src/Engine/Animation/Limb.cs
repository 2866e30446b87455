namespace KeepTheLamp.Engine;

/// <summary>A piece of one animator: the object, how it stands at rest, and the pose that it is being given.</summary>
internal sealed class Limb
{
    public Pose pose = Pose.Rest;

    /// <summary>Where a blend comes from.</summary>
    public Pose poseBefore = Pose.Rest;

    public Appearance appearance;

    private readonly Transform place;
    private readonly RectTransform? rect;
    private readonly PieceSides sides;
    private readonly Limb? pin;
    private readonly float restAngle;
    private readonly Vector2 restScale;
    private readonly float restDepth;
    private Vector2 restPosition;
    private Vector2 shownPosition;
    private float turn;
    private Vector2? turnedRight;

    public Limb(SceneObject shown, PieceSides sides, Limb? pin)
    {
        (place, rect, this.sides, this.pin) = (shown.Transform, shown.Transform as RectTransform, sides, pin);
        (restAngle, restScale, restDepth) = (place.LocalAngle, place.LocalScale, place.Depth);
        restPosition = shownPosition = Position;
        if ((sides & PieceSides.Appearance) != 0) Skin = new Skin(shown, sides);
    }

    /// <summary>Null when no clip changes more than its place.</summary>
    public Skin? Skin { get; }

    private Vector2 Position => rect is null ? place.LocalPosition : rect.AnchoredPosition;

    /// <summary>The limb that it is pinned to has been shown before.</summary>
    public void Show()
    {
        if (place.IsDoomed) return;
        turn = pose.Angle + (pin?.turn ?? 0);
        turnedRight = null;
        if ((sides & PieceSides.Position) != 0) Move();
        if ((sides & PieceSides.Angle) != 0) place.LocalAngle = restAngle + turn;
        if ((sides & PieceSides.Scale) != 0) place.LocalScale = restScale * pose.Scale;
        if ((sides & PieceSides.Depth) != 0) place.Depth = restDepth + pose.Depth;
        Skin?.Show(appearance);
    }

    private void Move()
    {
        // Whoever else puts it somewhere, a layout or the code that made it, gives it a new place to rest.
        if (Position != shownPosition) restPosition = Position;

        shownPosition = pin?.Carry(restPosition + pose.Offset) ?? restPosition + pose.Offset;
        if (rect is null) place.LocalPosition = shownPosition;
        else rect.AnchoredPosition = shownPosition;
    }

    /// <summary>Where a point that was beside this limb at rest is now.</summary>
    private Vector2 Carry(Vector2 point)
    {
        if (turnedRight is not { } right)
        {
            (right.Y, right.X) = MathF.SinCos(float.DegreesToRadians(turn));
            turnedRight = right;
        }
        var arm = (point - restPosition) * pose.Scale;
        return shownPosition + arm.X * right + arm.Y * new Vector2(-right.Y, right.X);
    }
}
