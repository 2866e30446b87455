namespace KeepTheLamp;

/// <summary>The zombie is sure that it wants to bite.</summary>
public sealed class IsNotConfused : ActorTask<ZombieObjectHolder>
{
    protected override TreeStatus OnUpdate() => SuccessIf(!holder.isConfused);
}
