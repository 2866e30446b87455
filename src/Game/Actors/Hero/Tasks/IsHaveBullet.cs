namespace KeepTheLamp;

/// <summary>Succeeds while the hero's weapon can be used.</summary>
public sealed class IsHaveBullet : HeroTask
{
    protected override TreeStatus OnUpdate() => SuccessIf(holder.Weapon.IsLoaded);
}
