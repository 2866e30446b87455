namespace KeepTheLamp;

/// <summary>The special attack of the dog king, a boss: he calls a dog.</summary>
public sealed class DogKingAttackProxy : BasicZombieAttackProxy
{
    private static readonly string[] pack = ["Z022"];

    public override void SkillAttack(IAttackableObject? target) => Summon(min: 1, max: 1, pack);
}
