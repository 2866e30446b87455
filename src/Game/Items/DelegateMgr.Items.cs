namespace KeepTheLamp;

public sealed partial class DelegateMgr
{
    public Action<CombatItemInfo>? PlayItemEffectListener;

    public delegate void UserItem(int id);
    public UserItem? userItem;

    public delegate void UseWeapon(BagWeapon weapon);
    public UseWeapon? useWeapon;

    // What has changed about the hero
    public const int HealthChanged = 1, WearChanged = 2;
    public delegate void UpHeroAtrributesNotify(int tag);
    public UpHeroAtrributesNotify? upHeroAtrributesNotify;

    public delegate void EquipAddRedTipCall(EquipType equipType);
    public EquipAddRedTipCall? equipAddRedTipCall;

    /// <summary>A piece is picked for the equipment room, if that is open.</summary>
    public delegate void ChangeEquipControlItem(int id, BagItemType bagItemType, bool isBreakDown, bool needReselect);
    public ChangeEquipControlItem? changeEquipControlItem;
}
