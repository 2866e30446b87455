namespace KeepTheLamp;

/// <summary>One piece of something broken: it flies, lies still and fades.</summary>
public class QBExplosion2DChild : QBRecyclableObject
{
    private const float FadeSeconds = 0.5f;

    private bool mIsDuringDestory;
    private Body mRig;
    private Sprite mSp;
    private Vector2 mStartPosV3;
    private float startAngle;

    protected QBExplosion2D? mParent { get; private set; }

    public void SetParent(QBExplosion2D parent) => mParent = parent;

    protected override void Initialize()
    {
        mStartPosV3 = Transform.LocalPosition;
        startAngle = Transform.LocalAngle;
        mRig = GetComponent<Body>()!;
        mSp = GetComponent<Sprite>()!;
    }

    protected override void OnRestore()
    {
        mIsDuringDestory = false;
        mSp.color = Color.White;
        Transform.LocalPosition = mStartPosV3;
        Transform.LocalAngle = startAngle;
    }

    protected override void OnFixedStep()
    {
        if (mIsDuringDestory || !mRig.IsAsleep) return;

        mIsDuringDestory = true;
        mSp.TweenAlpha(0f, FadeSeconds).Then(() =>
        {
            mRig.Velocity = Vector2.Zero;
            if (mParent != null) mParent.OnChildExplodeFinish();
        });
    }
}
