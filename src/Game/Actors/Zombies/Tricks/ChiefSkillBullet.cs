namespace KeepTheLamp;

/// <summary>The chef's burning oil.</summary>
public sealed class ChiefSkillBullet : ThrowableItemMolotov
{
    public override float torqueStrength => 0;

    protected override string EnemyTag => GlobalConfig.TAG_GOOD_GUY;
}
