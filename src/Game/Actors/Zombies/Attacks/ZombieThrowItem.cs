namespace KeepTheLamp;

/// <summary>A thing that a zombie has thrown. It hurts the first enemy that it hits, even after it has landed, and then fades.</summary>
public sealed class ZombieThrowItem : QBRecyclableObject, IThrowableObject, ICollisionEnter
{
    private const float SecondsAfterHit = 1;
    private const float SecondsOnFloor = 2;
    private const float FadeSeconds = 0.5f;

    public float throwPower = 16;

    private Sprite sprite;
    private bool hasHit;
    private Tween? fade;
    private double fadesAt;

    public int attackValue { get; set; }
    public SceneObject? thrower { get; set; }
    public float throwStrength => throwPower;
    public float torqueStrength => 100;

    public void OnCollisionEnter(Collider other)
    {
        if (hasHit) return;
        var met = other.SceneObject;
        switch (met.Tag)
        {
            case GlobalConfig.TAG_GOOD_GUY or GlobalConfig.TAG_DOOR or GlobalConfig.TAG_ROAD_BLOCK:
                if (met.GetComponent<IAttackableObject>() is not { } victim) return;
                victim.OnReceiveHitInfo(new HitInfoData
                {
                    attacker = thrower,
                    attackValue = Tools.Instance.GetRealAttackValue(thrower, attackValue),
                });
                Spend();
                break;
            case GlobalConfig.TAG_WALL:
                Spend();
                break;
            default:
                StartFadeOut(SecondsOnFloor);
                break;
        }
    }

    protected override void Initialize() => sprite = GetComponent<Sprite>()!;

    protected override void OnRestore()
    {
        sprite.color = Color.White;
        hasHit = false;
        fadesAt = double.MaxValue;
        SceneObject.PutOnLayer(Layers.Number(GlobalConfig.LAYER_BULLET));
    }

    protected override void OnRecyle() => fade?.Kill();

    private void Spend()
    {
        hasHit = true;
        SceneObject.PutOnLayer(Layers.Number(GlobalConfig.LAYER_EFFECT));
        StartFadeOut(SecondsAfterHit);
    }

    // The earliest end counts. The fade before it is stopped, so that the thing goes back to its pool only once.
    private void StartFadeOut(float delay)
    {
        if (Time.Now + delay >= fadesAt) return;
        fadesAt = Time.Now + delay;
        fade?.Kill();
        fade = sprite.TweenAlpha(0, FadeSeconds).Delay(delay).Then(() => GeneralUtils.QBRecylseToPool(SceneObject));
    }
}
