namespace KeepTheLamp;

/// <summary>Makes the gas fitter explode when he dies. The explosion hits everybody around him, and doors.</summary>
public sealed class BoomerZombieBeatenProxy : ZombieBeatenProxy
{
    private const float HitRange = 1.5f;
    private const int MostVictims = 100;

    public ObjectTemplate BoomFX;

    protected override void OnActorDead()
    {
        var belly = Transform.Position + Vector2.UnitY;
        GeneralUtils.QBCloneFromPool(BoomFX, belly);
        SoundManger.instance.PlayFX(SoundManger.FX.FireBoob, belly);
        GameLogicUtils.HitTargetWithRange(
            belly, HitRange, SceneObject, holder.GetAttackValue(), GameLogicUtils.HIT_TYPE.ALL, ignoresArmour: false, MostVictims);
        Burst();
    }
}
