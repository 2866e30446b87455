namespace KeepTheLamp;

/// <summary>Shows the arc of a blow.</summary>
public sealed class ColdWeaponFXBD : HeroTask
{
    protected override TreeStatus OnUpdate()
    {
        if (!holder.Weapon.IsGun) holder.Weapon.Show(WeaponPart.Spark, Transform.Position, holder.Facing);
        return TreeStatus.Success;
    }
}
