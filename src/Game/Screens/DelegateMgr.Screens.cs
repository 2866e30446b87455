namespace KeepTheLamp;

public sealed partial class DelegateMgr
{
    public Action? useTableNotify;
    public Action? updateStrengthSelect;

    public delegate void HeroEquipTypeRefresh(EquipType equipType);
    public HeroEquipTypeRefresh? heroEquipTypeRefresh;
}
