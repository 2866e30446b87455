namespace KeepTheLamp;

/// <summary>
/// Base of the joysticks, which steer left and right. While one is pushed, it sends <see cref="DelegateMgr.playerMove"/> in every frame.
/// </summary>
public abstract class Stick : Component
{
    /// <summary>The arrows that light up while the stick is pushed.</summary>
    public SceneObject leftImg, rightImg;

    public float maxRadius = 50;

    private short direct;

    protected virtual bool IsHeldBack => false;

    public void SetDirect(short dir)
    {
        direct = GameVariable.StickDirection = dir;
        leftImg.SetActive(dir < 0);
        rightImg.SetActive(dir > 0);
    }

    protected override void OnActive() => SetDirect(0);

    protected override void OnFrame()
    {
        if (direct != 0 && !IsHeldBack) DelegateMgr.Instance.playerMove.Send(direct);
    }

    protected Vector2 WithinRim(Vector2 offset) => offset.Length() > maxRadius ? Vector2.Normalize(offset) * maxRadius : offset;
}
