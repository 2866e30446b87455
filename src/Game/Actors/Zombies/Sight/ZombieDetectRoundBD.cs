namespace KeepTheLamp;

/// <summary>Looks to both sides for an enemy. Zombies look for people, people for zombies.</summary>
public sealed class ZombieDetectRoundBD : SightTask
{
    private readonly int actorLayer = Layers.Mask(GlobalConfig.LAYER_ACTOR);

    protected override TreeStatus OnUpdate()
    {
        if (GlobalConfig.IsDefenceNight)
        {
            Besiege();
            return TreeStatus.Success;
        }
        var enemyTag = SceneObject.Tag == GlobalConfig.TAG_BAD_GUY ? GlobalConfig.TAG_GOOD_GUY : GlobalConfig.TAG_BAD_GUY;
        var enemy = LookBothWays(enemyTag, actorLayer, holder.metaActorProperty.viewRange);
        if (enemy != null) Report(enemy);
        return TreeStatus.Success;
    }
}
