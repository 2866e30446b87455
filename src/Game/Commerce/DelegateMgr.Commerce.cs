namespace KeepTheLamp;

public sealed partial class DelegateMgr
{
    public Action? activityRefresh;
    public Action? adShow;
    public Action? adAward;
    public Action? airdropRefresh;
    public Action? onGiftPackUpdate;
    public Action? activityRefreshOld;
    public Action<RedTipType, bool>? redTipRefresh;
}
