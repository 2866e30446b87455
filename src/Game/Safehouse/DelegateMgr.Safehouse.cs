namespace KeepTheLamp;

public sealed partial class DelegateMgr
{
    public Action? finishAdCondition;
    public Action? onBuyPrestigeItem;
    public Action? onWorkShopUpRet;
    public Action? clearSafeHouseRoadBloke;

    public delegate void UpGradeSafehouse(bool isUpGrade);
    public UpGradeSafehouse? upGradeSafehouse;

    public delegate void UpdateWeaponInfo(int index, int updateType);
    public UpdateWeaponInfo? updateWeaponInfo;
}
