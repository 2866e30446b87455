namespace KeepTheLamp.Engine;

/// <summary>A piece of one animator: the object, how it stands at rest, and the pose that it is being given.</summary>
internal sealed class Limb
{
    public Pose pose = Pose.Rest;

    /// <summary>The pose at the moment the clip changed. The new clip is blended in from there.</summary>
    public Pose poseBefore = Pose.Rest;

    public Appearance appearance;

    private readonly Transform place;
    private readonly RectTransform? rect;
    private readonly PieceChanges changes;
    private readonly Limb? pin;
    private readonly float restAngle;
    private readonly Vector2 restScale;
    private readonly float restDepth;
    private Vector2 restPosition;
    private Vector2 shownPosition;
    private float turn;

    /// <summary>The direction that was to the right at rest, turned with this limb. Worked out when it is first needed in a pose.</summary>
    private Vector2? turnedRight;

    private Leg? leg;
    private bool isShownByFoot;

    public Limb(SceneObject shown, PieceChanges changes, Limb? pin)
    {
        place = shown.Transform;
        rect = shown.Transform as RectTransform;
        this.changes = changes;
        this.pin = pin;
        (restAngle, restScale, restDepth) = (place.LocalAngle, place.LocalScale, place.Depth);
        restPosition = shownPosition = Position;
        if ((changes & PieceChanges.Appearance) != 0) Skin = new Skin(shown, changes);
    }

    /// <summary>Null when the clips change only the place of this limb.</summary>
    public Skin? Skin { get; }

    private Vector2 Position => rect is null ? place.LocalPosition : rect.AnchoredPosition;

    /// <summary>From now on the shin, and the thigh that it is pinned to, turn so that they end here.</summary>
    public void BecomeFootOf(Limb? shin)
    {
        if (shin?.pin is not { } thigh) return;
        leg = new Leg(thigh, shin, shin.restPosition - thigh.restPosition, restPosition - shin.restPosition);
        thigh.isShownByFoot = shin.isShownByFoot = true;
    }

    /// <summary>Moves the object to its new pose. The limb to which this one is pinned has been moved before.</summary>
    public void Show()
    {
        if (isShownByFoot) return;
        Show(pose.Angle + (pin?.turn ?? 0), leg is null ? Goal() : Bend(leg));
    }

    /// <returns>Where the leg ends: at the foot's goal, if it is long enough.</returns>
    private Vector2 Bend(Leg bent)
    {
        var hip = bent.Thigh.Goal();
        var (thighTurn, shinTurn, knee, ankle) = bent.Reach(Goal() - hip);
        bent.Thigh.Show(thighTurn, hip);
        bent.Shin.Show(shinTurn, hip + knee);
        return hip + ankle;
    }

    private void Show(float turned, Vector2 position)
    {
        if (place.IsDoomed) return;
        (turn, turnedRight) = (turned, null);
        if ((changes & PieceChanges.Position) != 0) MoveTo(position);
        if ((changes & PieceChanges.Angle) != 0) place.LocalAngle = restAngle + turn;
        if ((changes & PieceChanges.Scale) != 0) place.LocalScale = restScale * pose.Scale;
        if ((changes & PieceChanges.Depth) != 0) place.Depth = restDepth + pose.Depth;
        Skin?.Show(appearance);
    }

    private Vector2 Goal()
    {
        // Something else has moved the object, such as a layout or the game. From now on it rests there.
        if (Position != shownPosition) restPosition = shownPosition = Position;
        return pin?.Carry(restPosition + pose.Offset) ?? restPosition + pose.Offset;
    }

    private void MoveTo(Vector2 position)
    {
        shownPosition = position;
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
