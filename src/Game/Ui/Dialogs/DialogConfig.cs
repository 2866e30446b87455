namespace KeepTheLamp;

/// <summary>The names of the survival game's dialogs. Template and class of each have the same name.</summary>
public static partial class DialogConfig
{
    public const string LoginDialog = nameof(LoginDialog);
    public const string ElevatorChoiceFloorDialog = nameof(ElevatorChoiceFloorDialog);
    public const string BagDialog = nameof(BagDialog);
    public const string ItemInfoDialog = nameof(ItemInfoDialog);
    public const string BuffInfoDialog = nameof(BuffInfoDialog);
    public const string FixWorkshopDialog = nameof(FixWorkshopDialog);
    public const string FixGardenDialog = nameof(FixGardenDialog);
    public const string ToolWorkShopDialog = nameof(ToolWorkShopDialog);
    public const string FoodWorkShopDialog = nameof(FoodWorkShopDialog);
    public const string BedWorkShopDialog = nameof(BedWorkShopDialog);
    public const string SearchChestDialog = nameof(SearchChestDialog);
    public const string BossChaseOnDialog = nameof(BossChaseOnDialog);
    public const string StartStreetFightDialog = nameof(StartStreetFightDialog);
    public const string BigMapTileInfoDialog = nameof(BigMapTileInfoDialog);
    public const string BigMapTileInfoConfirmDialog = nameof(BigMapTileInfoConfirmDialog);
    public const string BigMapBuildingInfoDialog = nameof(BigMapBuildingInfoDialog);
    public const string BigMapBuildingSafeHouseDialog = nameof(BigMapBuildingSafeHouseDialog);
    public const string SafeHouseStorageDialog = nameof(SafeHouseStorageDialog);
    public const string CommonMsgDialog = nameof(CommonMsgDialog);
    public const string CommonMsgOneBtnDialog = nameof(CommonMsgOneBtnDialog);
    public const string DiamondConfirmDialog = nameof(DiamondConfirmDialog);
    public const string NetworkErrorDialog = nameof(NetworkErrorDialog);
    public const string GameLoseDialog = nameof(GameLoseDialog);
    public const string TreasureBoxListDialog = nameof(TreasureBoxListDialog);
    public const string ChoiceHeroDialog = nameof(ChoiceHeroDialog);
    public const string StartGameDialog = nameof(StartGameDialog);
    public const string ChoiceToolsDialog = nameof(ChoiceToolsDialog);
    public const string TradeNPCDialog = nameof(TradeNPCDialog);
    public const string AskVoteDialog = nameof(AskVoteDialog);
    public const string AnnounceDialog = nameof(AnnounceDialog);
    public const string GameTalkDialog = nameof(GameTalkDialog);
    public const string MissionTradeDialog = nameof(MissionTradeDialog);
    public const string MissionItemInfoDialog = nameof(MissionItemInfoDialog);
    public const string MissionHistoryDialog = nameof(MissionHistoryDialog);
    public const string NewUserGuideDialog = nameof(NewUserGuideDialog);
    public const string SettingDialog = nameof(SettingDialog);
    public const string SwithLanguageDialog = nameof(SwithLanguageDialog);
    public const string LeaderboardDialog = nameof(LeaderboardDialog);
    public const string ServerInfoDialog = nameof(ServerInfoDialog);
    public const string PcLoginDialog = nameof(PcLoginDialog);
    public const string CDKeyDialog = nameof(CDKeyDialog);
    public const string DuringLoginDialog = nameof(DuringLoginDialog);
    public const string PayManualRefreshDialog = nameof(PayManualRefreshDialog);
    public const string GardenPlantDialog = nameof(GardenPlantDialog);
    public const string GardenHarvestDialog = nameof(GardenHarvestDialog);
    public const string PromoteShopDialog = nameof(PromoteShopDialog);
    public const string DailyRewardDialog = nameof(DailyRewardDialog);
    public const string AskNewGameDialog = nameof(AskNewGameDialog);
    public const string ChoiceDifficultyDialog = nameof(ChoiceDifficultyDialog);
    public const string ADAirdropDialog = nameof(ADAirdropDialog);
    public const string ADBuffDialog = nameof(ADBuffDialog);
    public const string RoundChestDialog = nameof(RoundChestDialog);
}
