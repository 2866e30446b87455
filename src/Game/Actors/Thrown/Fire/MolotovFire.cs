namespace KeepTheLamp;

/// <summary>A patch of burning floor. It hurts one side only, and goes out by itself.</summary>
public sealed class MolotovFire : Component
{
    /// <summary>The seconds from one burn to the next.</summary>
    public float cooldown = 1;

    public int attackValue = 8;

    /// <summary>How many burns there are.</summary>
    public int attackTime = 5;

    public string hitActorTag = GlobalConfig.TAG_BAD_GUY;

    /// <param name="attacker">When he has gone meanwhile, nothing burns.</param>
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
