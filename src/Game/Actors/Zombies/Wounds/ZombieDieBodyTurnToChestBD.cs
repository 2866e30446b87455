namespace KeepTheLamp;

/// <summary>The fall is over: the body from <see cref="ZombieLeaveRemains"/> takes the zombie's place.</summary>
public sealed class ZombieDieBodyTurnToChestBD : ActorTask<ZombieObjectHolder>
{
    public Shared<SceneObject> body;

    protected override TreeStatus OnUpdate()
    {
        var chest = body.Value!;
        chest.Transform.Position = Transform.Position;
        chest.SetActive(true);
        chest.GetComponent<FallenPose>()?.TakeLaneOf(holder);
        holder.HandleDieFinish();
        return TreeStatus.Success;
    }
}
