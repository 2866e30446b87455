namespace KeepTheLamp;

/// <summary>Lays a body down as its owner's fall left it.</summary>
public sealed class FallenPose : Component
{
    private Animator animator;

    /// <summary>Or it would jump aside in the moment in which it takes his place.</summary>
    public void TakeLaneOf(ZombieObjectHolder fallen) => animator.SetFloat(ZombieObjectHolder.LaneParameter, fallen.Lane);

    protected override void OnCreate() => animator = GetComponent<Animator>()!;

    protected override void OnActive() => animator.Play(ZombieBeatenProxy.DeadState, progress: 1);
}
