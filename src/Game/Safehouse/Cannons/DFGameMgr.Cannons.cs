namespace KeepTheLamp;

// The cannons of the house, and the one at which the hero stands.
public sealed partial class DFGameMgr
{
    /// <summary>By the number of their platform, in the order in which they were first set up.</summary>
    public OrderedDictionary<int, DFWeaponData> weaponDict { get; } = [];

    /// <summary>Null also when that cannon has been destroyed, which a caller's "is" or "?." would not notice.</summary>
    public SceneWeaponStuff? nearWeapon { get => field != null ? field : null; private set; }

    public void UpdateWeaponData(DFWeaponData data) => weaponDict[data.index] = data;

    public DFWeaponData? GetFWeaponData(int index) => weaponDict.GetValueOrDefault(index);

    public void SetNearWeapon(SceneWeaponStuff cannon, bool isNear)
    {
        if (isNear == (nearWeapon == cannon)) return;
        if (isNear && nearWeapon != null && DistanceToHero(nearWeapon) <= DistanceToHero(cannon)) return;

        nearWeapon = isNear ? cannon : null;
        DelegateMgr.Instance.onNearCannonChange.Send();
    }

    private static float DistanceToHero(SceneWeaponStuff cannon) =>
        Tools.Instance.GetPlayer() is { } hero ? Vector2.Distance(hero.Position, cannon.Transform.Position) : 0;
}
