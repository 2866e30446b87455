namespace KeepTheLamp;

/// <summary>Puts the chosen weapon into the hero's hand. From then on he can attack again.</summary>
public sealed class ChangeWeaponActionBD : HeroTask
{
    protected override TreeStatus OnUpdate()
    {
        holder.UpdateWeapon();
        GameVariable.IsChangeWeaponFinish = true;
        return TreeStatus.Success;
    }
}
