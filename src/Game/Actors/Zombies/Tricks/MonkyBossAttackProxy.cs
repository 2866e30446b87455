namespace KeepTheLamp;

/// <summary>
/// The special attack of the organ-grinder, a boss: he throws a monkey, which then fights. It flies over enemies close to him.
/// </summary>
public sealed class MonkyBossAttackProxy : BasicZombieAttackProxy
{
    public float throwStrength = 10;

    /// <summary>The template of the monkey, a zombie. It starts at the child "SkillBulletPH".</summary>
    public ObjectTemplate SkillBulletPrefab;

    public override void SkillAttack(IAttackableObject? target)
    {
        var monkey = SkillBulletPrefab.Copy(localPosition: SceneObject.Find("SkillBulletPH")!.Transform.Position);
        monkey.Transform.LocalScale = Transform.LocalScale;
        Adopt(monkey.GetComponent<ZombieObjectHolder>()!);
        monkey.GetComponent<Body>()!.AddImpulse(ThrowDirection * throwStrength);
    }
}
