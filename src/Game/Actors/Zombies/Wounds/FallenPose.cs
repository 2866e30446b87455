namespace KeepTheLamp;

/// <summary>
/// Shows a body in the pose in which the zombie has fallen. Its animator stands still, since there can be dozens of bodies.
/// </summary>
public sealed class FallenPose : Component
{
    private Animator animator;

    /// <summary>Draws the body in the same lane as the zombie, so that it doesn't jump aside when it replaces the zombie.</summary>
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
