namespace KeepTheLamp;

/// <summary>The king of strays howls for one of the pack.</summary>
public sealed class DogKingAttackProxy : BasicZombieAttackProxy
{
    private static readonly string[] pack = ["Z022"];

    public override void SkillAttack(IAttackableObject? target) => Summon(min: 1, max: 1, pack);
}
