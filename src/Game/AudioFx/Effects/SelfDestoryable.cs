namespace KeepTheLamp;

/// <summary>Removes an effect when it is over.</summary>
public sealed class SelfDestoryable : QBRecyclableObject
{
    private const float FadeSeconds = 0.5f;
    private const float CheckSeconds = 0.5f;

    public bool isUseObjectPool;

    /// <summary>The object that is removed; null for that of this component.</summary>
    public SceneObject? target;

    public TYPE type;

    private Particles? particles;
    private Body? body;
    private Sprite? ownSprite;
    private Routine? aliveCheck;
    private bool isFading;

    public enum TYPE
    {
        /// <summary>When a method is called, usually by the end of the animation.</summary>
        ANIMTION_CALL,

        /// <summary>When its body lies still. Then it fades.</summary>
        PHYISC_2D_SLEEP,

        /// <summary>When its last particle is gone.</summary>
        PARTICLE,

        /// <summary>Its own object, when the last particle of the target is gone.</summary>
        TARGET_PARTICLE,
    }

    private SceneObject Target => target != null ? target : SceneObject;

    public void CallToDestory() => DoDestory();

    protected override void Initialize()
    {
        particles = type == TYPE.TARGET_PARTICLE ? Target.GetComponent<Particles>() : GetComponent<Particles>();
        body = GetComponent<Body>();
        ownSprite = GetComponent<Sprite>();
    }

    protected override void OnRestore()
    {
        isFading = false;
        if (ownSprite != null) ownSprite.color = Color.White;
        if (type is TYPE.PARTICLE or TYPE.TARGET_PARTICLE) aliveCheck = StartRoutine(WaitForParticles());
    }

    protected override void OnRecyle() => aliveCheck?.Stop();

    protected override void OnFixedStep()
    {
        if (type != TYPE.PHYISC_2D_SLEEP) return;

        if (body == null) Log.Warning("Rig2D is null");
        else if (body.IsAsleep) DoDestory();
    }

    private IEnumerator<Wait> WaitForParticles()
    {
        while (particles != null && particles.IsAlive) yield return Wait.Seconds(CheckSeconds);
        DoDestory();
    }

    private void DoDestory()
    {
        if (isFading) return;

        if (type != TYPE.PHYISC_2D_SLEEP) Remove(type == TYPE.TARGET_PARTICLE ? SceneObject : Target);
        else if (Target.GetComponent<Sprite>() is { } sprite)
        {
            isFading = true;
            sprite.TweenAlpha(0f, FadeSeconds).Then(() => Remove(Target));
        }
        else Remove(Target);
    }

    private void Remove(SceneObject removed)
    {
        if (!isUseObjectPool)
        {
            removed.Destroy();
            return;
        }
        if (removed.GetComponent<Body>() is { } body) body.Velocity = Vector2.Zero;
        GeneralUtils.QBRecylseToPool(removed);
    }
}
