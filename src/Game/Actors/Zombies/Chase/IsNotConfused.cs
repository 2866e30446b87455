namespace KeepTheLamp;

/// <summary>Succeeds unless the zombie is confused by the hero's smell.</summary>
public sealed class IsNotConfused : ActorTask<ZombieObjectHolder>
{
    protected override TreeStatus OnUpdate() => SuccessIf(!holder.isConfused);
}
