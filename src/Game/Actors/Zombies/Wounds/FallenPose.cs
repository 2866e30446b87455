namespace KeepTheLamp;

/// <summary>Lays a body down as its owner's fall left it. Dozens may lie about, so their animators stand still.</summary>
public sealed class FallenPose : Component
{
    private Animator animator;

    /// <summary>Or it would jump aside in the moment in which it takes his place.</summary>
    public void TakeLaneOf(ZombieObjectHolder fallen)
    {
        animator.SetFloat(ZombieObjectHolder.LaneParameter, fallen.Lane);
        LieDown();
    }

    protected override void OnCreate()
    {
        animator = GetComponent<Animator>()!;
        animator.enabled = false;
    }

    protected override void OnActive() => LieDown();

    private void LieDown() => animator.Play(ZombieBeatenProxy.DeadState, progress: 1);
}
