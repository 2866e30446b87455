namespace KeepTheLamp;

/// <summary>The organ-grinder throws a monkey, far over the head of anybody who stands beside him.</summary>
public sealed class MonkyBossAttackProxy : BasicZombieAttackProxy
{
    public float throwStrength = 10;

    /// <summary>One of the dead. It starts at the child "SkillBulletPH".</summary>
    public ObjectTemplate SkillBulletPrefab;

    public override void SkillAttack(IAttackableObject? target)
    {
        var monkey = SkillBulletPrefab.Copy(localPosition: SceneObject.Find("SkillBulletPH")!.Transform.Position);
        monkey.Transform.LocalScale = Transform.LocalScale;
        Adopt(monkey.GetComponent<ZombieObjectHolder>()!);
        monkey.GetComponent<Body>()!.AddImpulse(ThrowDirection * throwStrength);
    }
}
