namespace KeepTheLamp;

/// <summary>Replaces a fallen zombie by the body that <see cref="ZombieLeaveRemains"/> has made.</summary>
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
