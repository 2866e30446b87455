namespace KeepTheLamp;

/// <summary>The template of every screen by its name.</summary>
public static class UIPath
{
    private const string Folder = "ServerGame/Prefabs/Dialog/";
    private const string HudFolder = "ServerGame/Prefabs/DialogItem/HUDItem/";

    private static readonly string[] screens =
    [
        "ChapterSelectUI", "LoadingUI", "CombatWinUI", "CombatLoseUI", "ObtainItemUI", "TipsUI", "ReviveUI", "LevelUpUI",
        "ReadyFightUI", "SweepUI", "PreWarTipsUI", "HeroInfoUI", "EquipInfoUI", "EquipItemInfoUI", "RepairUI", "GameTalkUI",
        "BagUI", "BagItemTipsUI", "BagItemSellUI", "EquipControlUI", "EquipStarUpUI", "EquipStarUpSuccessUI", "ShopCardUI",
        "ShopBuyUI", "ShopCashBuyUI", "ShopCardShowUI", "ShopListUI", "ActivityListUI", "TaskUI", "PurchaseEnergyUI",
        "OpenningUI", "ShopCardNoticeUI", "ItemDetailUI", "NewTipUI", "FightLostUI", "GuideComicUI",
        "ShopPackDetailUI", "GainItemsUI", "LoginChooseUI", "RankListUI", "ChangeNameUI", "AuthenticationUI", "ReformTalkUI",
        "ReformUI", "ReformSuccesstUI", "CannonBuildUI", "HouseBuildUI", "DefendEntryUI", "WeaponRevealUI", "DefendFinishUI",
        "CannonUpgradeUI", "PrestigeShopUI", "GMUI", "BagItemSwitchUI", "SafeHouseInfoUI", "GiftSelectUI", "ItemsListUI",
        "GiftPackUI", "OldActivityListUI", "SkillUI", "ComicUI", "PlayerGameInfoUI", "MapUI", "RoundChestSwitchUI",
        "RoundTalkUI", "ChangeRoleUI", "NamingUI", "AgreementUI", "ClauseUI", "AgeNoticeUI", "UnderAgeTipsUI", "ProbabilityUI",
    ];

    private static readonly string[] hudItems = ["CannonInfoItem", "DefendTalkItem", "IronManInfoItem"];

    public static readonly Dictionary<string, string> Path = new(
    [
        .. screens.Select(name => KeyValuePair.Create(name, Folder + name)),
        .. hudItems.Select(name => KeyValuePair.Create(name, HudFolder + name)),
        KeyValuePair.Create("JiesuanUI", Folder + "UITX_jiesuan"),
    ]);
}
