namespace KeepTheLamp;

public sealed partial class DelegateMgr
{
    public Action? LoginFinishListener;
    public Action? updateBagItem;
    public Action? strengthSuccess;
    public Action? starUpSuccess;
    public Action? resolveEquipSuccess;
    public Action? shopDialogRefresh;
    public Action? shopRefresh;
    public Action? rdmShopRefresh;
    public Action? activityDialogRefresh;
    public Action? changeLoadAdState;
    public Action? onReformReturn;
    public Action? activityDialogRefreshOld;
    public Action? gotoNewRoundMap;
    public Action? onNameChange;

    public delegate void CombatEndNotify(int oldLv, int newLv);
    public CombatEndNotify? combatEndNotify;

    public delegate void MixUpSuccess(Pb.RpgMixEquipResponse data);
    public MixUpSuccess? mixUpSuccess;

    public delegate void StarUpData(int oldStar, Pb.RpgAddStarEquipResponse data);
    public StarUpData? starUpData;

    public delegate void SweepSuccess(Pb.MoppingUpDungeonResponse bagItems);
    public SweepSuccess? sweepSuccess;

    public delegate void CardSuccess(Pb.RpgCardResponse bagItems);
    public CardSuccess? cardSuccess;

    public delegate void OnTaskBattleRet(bool isWin);
    public OnTaskBattleRet? onTaskBattleRet;

    public delegate void OnBuyEnergyRefresh(Pb.RpgBuyEnergyResponse data);
    public OnBuyEnergyRefresh? onBuyEnergyRefresh;

    public delegate void DungeonRevive(int ret);
    public DungeonRevive? dungeonRevive;
}
