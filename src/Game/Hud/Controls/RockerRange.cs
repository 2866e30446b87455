namespace KeepTheLamp;

/// <summary>The joystick for walking. It appears wherever a finger touches its area. While the hero attacks, he doesn't walk.</summary>
public sealed class RockerRange : Stick, IPointerDown, IDrag, IPointerUp
{
    /// <summary>How far the stick has to be pushed before the hero walks, as a share of its radius.</summary>
    private const float DeadZone = 0.6f;

    public RectTransform rockerBg;
    public RectTransform rockerObj;

    private Vector2 restingPlace;
    private float attackSecondsLeft;

    protected override bool IsHeldBack =>
        GameVariable.IsTouchAttackBtn || (attackSecondsLeft > 0 && !GameVariable.IsAttackFinish) || HasJustBegunToExplore;

    private static bool HasJustBegunToExplore => Tools.Instance.GetPlayerObjectHolder() is { BrainBD.HasJustBegunToExplore: true };

    public void OnPointerDown(PointerEvent pointer) => rockerBg.LocalPosition = pointer.PointIn(SceneObject.Rect);

    public void OnDrag(PointerEvent pointer)
    {
        var knob = WithinRim(pointer.PointIn(SceneObject.Rect) - rockerBg.LocalPosition);
        rockerObj.AnchoredPosition = knob;
        SetDirect((short)(MathF.Abs(knob.X) / maxRadius > DeadZone ? MathF.Sign(knob.X) : 0));
    }

    public void OnPointerUp(PointerEvent pointer)
    {
        rockerBg.AnchoredPosition = restingPlace;
        rockerObj.AnchoredPosition = Vector2.Zero;
        SetDirect(0);
        if (!HasJustBegunToExplore) Tools.Instance.StopMove();
    }

    protected override void OnCreate() => restingPlace = rockerBg.AnchoredPosition;

    protected override void OnActive()
    {
        base.OnActive();
        Listen(DelegateMgr.Instance.pointDownFireButton, UpdateTick);
    }

    protected override void OnFrame()
    {
        base.OnFrame();
        if (attackSecondsLeft > 0) attackSecondsLeft -= Time.Delta;
    }

    private void UpdateTick() => attackSecondsLeft = GameVariable.AttackInterval;
}
