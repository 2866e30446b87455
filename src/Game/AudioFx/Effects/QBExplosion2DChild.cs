namespace KeepTheLamp;

/// <summary>One piece of a <see cref="QBExplosion2D"/>: it flies, lies still and fades.</summary>
public class QBExplosion2DChild : QBRecyclableObject
{
    private const float FadeSeconds = 0.5f;

    private bool isVanishing;
    private Body mRig;
    private List<Sprite> sprites;
    private Vector2 mStartPosV3;
    private float startAngle;

    protected QBExplosion2D? mParent { get; private set; }

    public void SetParent(QBExplosion2D parent) => mParent = parent;

    protected override void Initialize()
    {
        mStartPosV3 = Transform.LocalPosition;
        startAngle = Transform.LocalAngle;
        mRig = GetComponent<Body>()!;
        sprites = [.. SceneObject.GetComponentsBelow<Sprite>()];
    }

    protected override void OnRestore()
    {
        isVanishing = false;
        foreach (var sprite in sprites) sprite.color = Color.White;
        Transform.LocalPosition = mStartPosV3;
        Transform.LocalAngle = startAngle;
    }

    protected override void OnFixedStep()
    {
        if (isVanishing || !mRig.IsAsleep) return;

        isVanishing = true;
        foreach (var sprite in sprites) sprite.TweenAlpha(0, FadeSeconds);
        this.TweenNothing(FadeSeconds).Then(() =>
        {
            mRig.Velocity = Vector2.Zero;
            if (mParent != null) mParent.OnChildExplodeFinish();
        });
    }
}
