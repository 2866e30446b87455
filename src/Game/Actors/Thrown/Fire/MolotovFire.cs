namespace KeepTheLamp;

/// <summary>A burning part of the floor. It hurts only the enemies of the thrower, and goes out after some time.</summary>
public sealed class MolotovFire : Component
{
    /// <summary>The seconds between two damages.</summary>
    public float cooldown = 1;

    public int attackValue = 8;

    /// <summary>How often the fire does damage.</summary>
    public int attackTime = 5;

    public string hitActorTag = GlobalConfig.TAG_BAD_GUY;

    /// <param name="attacker">The thrower. If it is gone by now, nothing burns.</param>
    public void Light(SceneObject? attacker)
    {
        if (attacker == null) GeneralUtils.QBRecylseToPool(SceneObject);
        else StartRoutine(Burn(HitOf(attacker)));
    }

    private HitInfoData HitOf(SceneObject attacker)
    {
        var byHero = StoryThrow.Damage(StoryThrow.FireBottle, attacker);
        var byZombie = GlobalConfig.IsStoryMode ? attacker.GetComponent<ZombieObjectHolder>()?.entityInfo?.ATK : null;
        return new HitInfoData
        {
            attacker = attacker,
            attackValue = byHero ?? byZombie ?? attackValue,
            isOnlyCaculateAttack = byHero != null,
        };
    }

    private IEnumerator<Wait> Burn(HitInfoData hit)
    {
        for (var i = 0; i < attackTime; i++)
        {
            GetComponent<Collider>()!.HitAll(hitActorTag, hit);
            yield return Wait.Seconds(cooldown);
        }
        GeneralUtils.QBRecylseToPool(SceneObject);
    }
}
