namespace KeepTheLamp;

/// <summary>A glow stick, which lights the place where it falls for some time.</summary>
public sealed class ThrowableItemGlowStick : Component, IThrowableObject, ICollisionEnter
{
    private const float SecondsToDie = 2;

    /// <summary>For how many seconds it shines.</summary>
    public float countDown;

    public SceneObject? thrower { get; set; }
    public float throwStrength => 15;
    public float torqueStrength => 55;

    public void OnCollisionEnter(Collider other) => SoundManger.instance.PlayFX(SoundManger.FX.BuildHouse);

    protected override void OnStart() => StartRoutine(Glow());

    private IEnumerator<Wait> Glow()
    {
        var animator = GetComponent<Animator>()!;
        animator.SetTrigger("duringGlow");
        yield return Wait.Seconds(GlobalConfig.IsStoryMode ? StoryThrow.ValueOf(StoryThrow.GlowStick) : countDown);
        animator.SetTrigger("glowEnding");
        yield return Wait.Seconds(SecondsToDie);
        SceneObject.Destroy();
    }
}
