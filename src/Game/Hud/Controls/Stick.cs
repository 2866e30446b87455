namespace KeepTheLamp;

/// <summary>A joystick that steers left and right. While it is pushed it asks the hero to walk, in every frame.</summary>
public abstract class Stick : Component
{
    /// <summary>The arrows that light up.</summary>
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
