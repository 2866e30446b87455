namespace KeepTheLamp;

/// <summary>Makes the zombie follow the hero from any distance. On a defence night, it attacks the house instead.</summary>
public sealed class ZombieSetPlayerAsTarget : SightTask
{
    protected override TreeStatus OnUpdate()
    {
        var hero = PlayerObjectHolder.self;
        if (hero == null) return TreeStatus.Failure;
        if (GlobalConfig.IsDefenceNight) Besiege();
        else Tree.SendEvent(nameof(BDConfig.EVENT.ZOMBIE_FOUND_ENEMEY_NO_ALERT), hero);
        return TreeStatus.Success;
    }
}
