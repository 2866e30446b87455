namespace KeepTheLamp;

public sealed partial class DelegateMgr
{
    public readonly Signal activityRefresh = new();
    public readonly Signal adShow = new();
    public readonly Signal adAward = new();
    public readonly Signal airdropRefresh = new();
    public readonly Signal onGiftPackUpdate = new();
    public readonly Signal activityRefreshOld = new();
    public readonly Signal<RedTipType, bool> redTipRefresh = new();
}
