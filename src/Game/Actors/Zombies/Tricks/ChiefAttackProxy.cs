namespace KeepTheLamp;

/// <summary>The chef throws something from his kitchen, and calls his staff.</summary>
public sealed class ChiefAttackProxy : BasicZombieAttackProxy
{
    private static readonly string[] kitchenStaff = ["Z007", "Z008", "Z009"];

    /// <summary>It is an <see cref="IThrowableObject"/>, and starts at the child "SkillBulletPH".</summary>
    public ObjectTemplate SkillBulletPrefab;

    public override void SkillAttack(IAttackableObject? target)
    {
        Throw(SkillBulletPrefab.Copy(localPosition: SceneObject.Find("SkillBulletPH")!.Transform.Position), target);
        Summon(min: 3, max: 5, kitchenStaff);
    }
}
