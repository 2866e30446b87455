namespace KeepTheLamp;

/// <summary>The special attack of the dustman, a boss: he calls two animals.</summary>
public sealed class SweeperAttackProxy : BasicZombieAttackProxy
{
    private static readonly string[] animals = ["Z015", "Z016", "Z017"];

    public override void SkillAttack(IAttackableObject? target) => Summon(min: 2, max: 2, animals);
}
