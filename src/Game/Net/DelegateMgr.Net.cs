namespace KeepTheLamp;

public sealed partial class DelegateMgr
{
    public readonly Signal LoginFinishListener = new();
    public readonly Signal updateBagItem = new();
    public readonly Signal strengthSuccess = new();
    public readonly Signal starUpSuccess = new();
    public readonly Signal resolveEquipSuccess = new();
    public readonly Signal shopDialogRefresh = new();
    public readonly Signal shopRefresh = new();
    public readonly Signal rdmShopRefresh = new();
    public readonly Signal activityDialogRefresh = new();
    public readonly Signal changeLoadAdState = new();
    public readonly Signal onReformReturn = new();
    public readonly Signal activityDialogRefreshOld = new();
    public readonly Signal gotoNewRoundMap = new();
    public readonly Signal onNameChange = new();

    public readonly Signal<int, int> combatEndNotify = new();

    public readonly Signal<Pb.RpgMixEquipResponse> mixUpSuccess = new();

    public readonly Signal<int, Pb.RpgAddStarEquipResponse> starUpData = new();

    public readonly Signal<Pb.MoppingUpDungeonResponse> sweepSuccess = new();

    public readonly Signal<Pb.RpgCardResponse> cardSuccess = new();

    public readonly Signal<bool> onTaskBattleRet = new();

    public readonly Signal<Pb.RpgBuyEnergyResponse> onBuyEnergyRefresh = new();

    public readonly Signal<int> dungeonRevive = new();
}
