using Google.Protobuf;
using Pb;

namespace KeepTheLamp;

/// <summary>The commands of the game server, each named after its request.</summary>
public static partial class GameConst
{
    public const short RankRequest = 1004;
    public const short UploadRankRequest = 1005;
    public const short NoticeRequest = 1006;
    public const short GameLoginRequest = 1007;
    public const short GameBeginRequest = 1008;
    public const short GameConsumeRequest = 1009;
    public const short GameAdItemRequest = 1010;
    public const short GameEndRequest = 1011;
    public const short GamePayDataRequest = 1012;
    public const short GamePayStatusRequest = 1013;
    public const short CDKeyRequest = 1014;
    public const short GameReviveRequest = 1016;
    public const short GameOpenBoxRequest = 1017;
    public const short GameShareBoxRequest = 1018;
    public const short GameConfigVersionRequest = 1019;
    public const short OpenBoxNewRequest = 1021;
    public const short LevelUpSkillRequest = 1022;
    public const short ChangeCoinRequest = 1023;
    public const short DailyRequest = 1024;

    public const short SeverLoginRequest = 1050;
    public const short BagRequest = 1051;
    public const short AddBagRequest = 1052;
    public const short HeroAttributeRequest = 1053;
    public const short RpgMixEquipRequest = 1054;
    public const short RpgAddStarEquipRequest = 1055;
    public const short RpgAddIntensifyEquipRequest = 1056;
    public const short RpgResolveEquipRequest = 1057;
    public const short RpgSellItemRequest = 1058;
    public const short RpgCardRequest = 1059;
    public const short HeroInfoRequest = 1060;
    public const short BeginDungeonRequest = 1061;
    public const short EndDungeonRequest = 1062;
    public const short MoppingUpDungeonRequest = 1063;
    public const short RpgWearEquipRequest = 1064;
    public const short RpgUseItemRequest = 1065;
    public const short RpgShopRequest = 1066;
    public const short RpgShopBuyRequest = 1067;
    public const short RpgGetMYCardTimeRequest = 1068;
    public const short RpgGetCardGiftRequest = 1069;
    public const short RpgTaskListRequest = 1070;
    public const short RpgGetTaskGiftRequest = 1071;
    public const short RpgUpdateTaskRequest = 1072;
    public const short RpgBuyEnergyRequest = 1073;
    public const short RpgDungeonReviveRequest = 1074;
    public const short RpgNewHandRequest = 1075;
    public const short RpgActivityStateRequest = 1076;
    public const short RpgGetActivityGiftRequest = 1077;
    public const short RpgGetDiamondRequest = 1078;
    public const short RpgStatisticsRequest = 1079;
    public const short ErrorStackTraceRequest = 1080;
    public const short RpgRankListRequest = 1081;
    public const short RpgChangeNameRequest = 1082;
    public const short RpgAuthenticationRequest = 1083;
    public const short RpgReformListRequest = 1084;
    public const short RpgDoReformRequest = 1085;
    public const short RpgBatteryRequest = 1086;
    public const short RpgOperBatteryRequest = 1087;
    public const short RpgWarItemRequest = 1088;
    public const short RpgOperWarItemRequest = 1089;
    public const short RpgGetPrestigeItem = 1090;
    public const short RpgBuyPrestigeItem = 1091;
    public const short RpgAuthenticationItem = 1092;
    public const short RpgGMCommond = 1093;
    public const short RpgGiftPackRequest = 1094;
    public const short RpgMoneyChangeRequest = 1095;
    public const short RpgGiftTriggerInfoRequest = 1096;
    public const short OldGetCardTimeRequest = 1097;
    public const short OldGetCardGiftRequest = 1098;
    public const short OldActivityStateRequest = 1099;
    public const short OldGetActivityGiftRequest = 1100;
    public const short SkillDataRequest = 1101;
    public const short SkillUpgradeRequest = 1102;
    public const short SpecialItemSyncRequest = 1103;
    public const short AddSpecialItemRequest = 1104;
    public const short AirDropStateRequest = 1105;
    public const short AirDropTakeRequest = 1106;
    public const short ShopOrderRequest = 1107;
    public const short RankListRequest = 1108;
    public const short UploadPlayerDataRequest = 1109;
    public const short SinglePlayerInfoRequest = 1110;
    public const short DefendPassRequest = 1111;
    public const short DefendWinRequest = 1112;
    public const short UploadBaseAtkRequest = 1113;
    public const short FinishAirportRequest = 1114;
    public const short FrequencyRequest = 1115;
    public const short EnterNextRoundRequest = 1116;
    public const short PlayerNamingRequest = 1117;

    /// <summary>
    /// The commands that cost the player something or bring something. If the answer to one is lost, the game asks for it again.
    /// </summary>
    private static readonly HashSet<short> orders =
    [
        GameBeginRequest, GameConsumeRequest, GameAdItemRequest, CDKeyRequest, GameReviveRequest, GameOpenBoxRequest,
        GameShareBoxRequest, OpenBoxNewRequest, LevelUpSkillRequest, DailyRequest,
        RpgMixEquipRequest, RpgAddStarEquipRequest, RpgAddIntensifyEquipRequest, RpgResolveEquipRequest, RpgSellItemRequest,
        RpgCardRequest, BeginDungeonRequest, EndDungeonRequest, MoppingUpDungeonRequest, RpgWearEquipRequest, RpgUseItemRequest,
        RpgShopRequest, RpgShopBuyRequest, RpgGetCardGiftRequest, RpgGetTaskGiftRequest, RpgBuyEnergyRequest, RpgDungeonReviveRequest,
        RpgGetActivityGiftRequest, RpgChangeNameRequest, RpgDoReformRequest, RpgOperBatteryRequest, RpgOperWarItemRequest,
        RpgBuyPrestigeItem, RpgAuthenticationItem, RpgMoneyChangeRequest, OldGetCardGiftRequest, OldGetActivityGiftRequest,
        SkillUpgradeRequest, AddSpecialItemRequest, AirDropTakeRequest, ShopOrderRequest, DefendWinRequest, FinishAirportRequest,
        EnterNextRoundRequest, PlayerNamingRequest,
    ];

    public static bool IsOrder(short command) => orders.Contains(command);

    /// <summary>Whether the request is an order. With some of the commands, the game can also only look, or report damage.</summary>
    public static bool IsOrder(short command, IMessage request) => IsOrder(command) && request is not (
        RpgShopRequest { Flag: (int)ShopRdmUI.RefreshType.GET or (int)ShopRdmUI.RefreshType.TimeRefresh }
        or RpgOperWarItemRequest { Info.Broken: PrestigeItemMgr.Broken });
}
