namespace KeepTheLamp;

/// <summary>Succeeds if the hero's weapon can be used: it isn't worn out, and has ammunition.</summary>
public sealed class IsHaveBullet : HeroTask
{
    protected override TreeStatus OnUpdate() => SuccessIf(holder.Weapon.IsLoaded);
}
