namespace KeepTheLamp;

// The hero changes his weapon by himself, and makes its parts where he needs them.
public sealed partial class Tools
{
    public void UpdateWeapon() => GetPlayerObjectHolder()?.UpdateWeapon();

    public bool CheckCanMove() => GameVariable.IsAttackFinish;

    /// <summary>Makes a part of a weapon of the story mode, from the pool.</summary>
    public SceneObject? CreateWeapon(int id, WeaponPart part, int lv) => GeneralUtils.QBCloneFromPool(FindWeaponPart(id, part, lv));
}
