namespace KeepTheLamp;

public sealed partial class DelegateMgr
{
    public readonly Signal finishAdCondition = new();
    public readonly Signal onBuyPrestigeItem = new();
    public readonly Signal onWorkShopUpRet = new();
    public readonly Signal clearSafeHouseRoadBloke = new();

    public readonly Signal<bool> upGradeSafehouse = new();

    public readonly Signal<int, int> updateWeaponInfo = new();
}
