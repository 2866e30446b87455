namespace KeepTheLamp;

/// <summary>The special attacks of the chef, a boss: he throws burning oil, and calls other zombies.</summary>
public sealed class ChiefAttackProxy : BasicZombieAttackProxy
{
    private static readonly string[] kitchenStaff = ["Z007", "Z008", "Z009"];

    /// <summary>The template of the thrown thing, an <see cref="IThrowableObject"/>. It starts at the child "SkillBulletPH".</summary>
    public ObjectTemplate SkillBulletPrefab;

    public override void SkillAttack(IAttackableObject? target)
    {
        Throw(SkillBulletPrefab.Copy(localPosition: SceneObject.Find("SkillBulletPH")!.Transform.Position), target);
        Summon(min: 3, max: 5, kitchenStaff);
    }
}
