namespace KeepTheLamp;

/// <summary>The burning oil that the chef throws.</summary>
public sealed class ChiefSkillBullet : ThrowableItemMolotov
{
    public override float torqueStrength => 0;

    protected override string EnemyTag => GlobalConfig.TAG_GOOD_GUY;
}
