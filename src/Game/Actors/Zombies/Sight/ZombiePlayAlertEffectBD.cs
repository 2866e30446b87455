namespace KeepTheLamp;

/// <summary>Shows the sign over a zombie's head that it has noticed somebody.</summary>
public sealed class ZombiePlayAlertEffectBD : ActorTask<ZombieObjectHolder>
{
    protected override TreeStatus OnUpdate()
    {
        if (holder.AlertPerfab == null || holder.alertPH == null) return TreeStatus.Failure;
        holder.AlertPerfab.Copy(holder.alertPH.SceneObject, Vector2.Zero);
        return TreeStatus.Success;
    }
}
