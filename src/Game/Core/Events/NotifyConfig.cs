namespace KeepTheLamp;

/// <summary>The names of the events that are sent by <see cref="QBNotification"/>, each with the arguments of its listeners.</summary>
public static partial class NotifyConfig
{
    public const string BIG_MAP_FOG_VO_CHANGE = "m3";
    public const string UICOMMON_SHOW_ERROR_MSG = "m4"; // string
    public const string UICOMMON_SHOW_FLY_MSG = "m5"; // string
    public const string UICOMMON_SHOW_FLY_MSG_WITH_DELAY = "m6"; // string, float

    public const string GUI_DISABLE_TOUCH = "m7";
    public const string GUI_ENABLE_TOUCH = "m8";
    public const string GUI_MOVIE_COVER_SHOW = "m9"; // Only hot-fix scripts send it.
    public const string GUI_MOVIE_COVER_HIDE = "m10";

    public const string GUI_SHOW_SLEEP_EFFECT = "m11";
    public const string DURING_LOGIN_FINISH = "m12";

    public const string FINAL_FIGHT_START = "m13";
    public const string FINAL_FIGHT_END = "m14";

    public const string USE_ITEM_IN_GAME_UI = "m15"; // string
    public const string PLAYER_ENTER_SEARCH_COMMAND = "m16"; // SceneObject
    public const string PLAYER_ENTER_ATTACK_COMMAND = "m18"; // SceneObject

    public const string GAME_TAP_ON_ENEMEY = "m20"; // SceneObject
    public const string GAME_TAP_ON_EXPLORE_ITEM = "m21"; // SceneObject
    public const string GAME_TAP_ON_FLOOR = "m22"; // Vector2
    public const string GAME_TAP_UI_WEAPON_ICON = "m23"; // int: the slot
    public const string GAME_TAP_UI_ITEM_ICON = "m24"; // int: the slot

    public const string GAME_SCENE_QUIT = "m25";
    public const string OPEN_ROOM_DOOR = "m26"; // Vector2

    public const string CALL_TO_MOVE_SAFE_HOUSE = "m27";
    public const string CALL_TO_HANDLE_PLAYER_DIED = "m28";
    public const string IN_GAME_NOTIFY_PLAYER_DIED = "m29";
    public const string CALL_TO_HANDLE_REBORN_IN_SAFE_HOUSE = "m30";
    public const string CALL_TO_HANDLE_GAME_OVER = "m31";
    public const string CALL_TO_HANDLE_SHARD_SUCCEED = "m32";

    public const string BOSS_MOVE_DURING_PLAYER_IN_SCENE = "m33"; // int: the steps that it has yet to go
    public const string BOSS_ARRIVED_AT_PLAYER_SCENE = "m34";
    public const string SHOW_INTERPHONE_TIPS = "m35"; // string. Only hot-fix scripts send it.

    public const string BOX_SEARCH_PROPERTY_CHANGE = "m36"; // Only hot-fix scripts send it.
    public const string MISSION_HISTORY_VO_CHANGE = "m37";
    public const string PLAYER_VO_PROPERTY_CHANGE = "m38";
    public const string PLAYER_VO_BAG_LIST_CHANGE = "m40";
    public const string PLAYER_VO_USE_WEAPON_CHANGE = "m41";
    public const string PLAYER_VO_WEAR_ITEM_LIST_CHANGE = "m42";
    public const string GAME_VO_WORKSHOP_LEVEL_CHANGE = "m43";
    public const string GAME_VO_GARDEN_VO_CHANGE = "m44";
    public const string CHEST_VO_CHANGE = "m45";
    public const string BUILDING_VO_SAFE_HOUSE_CHANGE = "m46";
    public const string OUT_GAME_TREASURE_BOX_VO_CHANGE = "m47";
    public const string OUT_GAME_VO_CHANGE = "m48";
    public const string BUFF_VO_NUM_CHANGE = "m49";

    public const string SHOP_DIALOG_BUY_BUJI = "m50"; // string
    public const string SHOP_DIALOG_BUY_TUZHI = "m51"; // string
    public const string SHOP_DIALOG_BUY_DIAMOND = "m52"; // string
    public const string SHOP_DIALOG_REFRESH_UI = "m53";
    public const string SHOP_DIALOG_BUY_PRESTIGE = "shop_dialog_buy_prestige"; // string

    public const string CHOICE_HERO_UNLOCK_HERO = "m54"; // string

    public const string BAG_DIALOG_CLICK_CHANGE_WEAR_ITEM = "m57"; // PlayerWearItem, ItemVo
    public const string BAG_DIALOG_CLICK_ITEM_CELLRENDER_CHANNGE_WEAR = "m58"; // ItemVo

    public const string WORKSHOP_DIALOG_CLICK_LEVEL_UP_BTN = "m59"; // string, bool: the workshop, and whether this is a repair
    public const string WORKSHOP_DIALOG_CLICK_COMBINE_BTN = "m60"; // string: the item to make
    public const string WORKSHOP_DIALOG_CLICK_SLEEP_BTN = "m61"; // int: which length of sleep

    public const string GARDEN_DIALOG_CLICK_FIX_BTN = "m62"; // int: the garden bed, also in the next four
    public const string GARDEN_DIALOG_CLICK_PLANT_BTN = "m63"; // int, MetaItem
    public const string GARDEN_DIALOG_CLICK_SPEED_UP_BTN = "m64"; // int
    public const string GARDEN_DIALOG_CLICK_HARVEST_BTN = "m65"; // int
    public const string GARDEN_DIALOG_CLICK_AD_SPEED_UP_BTN = "garden_dialog_click_ad_speed_up_btn"; // int
    public const string SAFE_HOUSE_UPGRADE = "safe_house_upgrade";

    public const string SWITCH_ITEM_DIALOG_CLICK_BAG_ITEM = "m66"; // ItemVo, ChestVo, int: how many
    public const string CHEST_DIALOG_CLOSE = "m67";
    public const string SWITCH_ITEM_DIALOG_CLICK_SEARCH_CHEST_ITEM = "m68"; // ItemVo, ChestVo, int: how many
    public const string SWITCH_ITEM_DIALOG_CLICK_PICKUP_ALL_BTN = "m69"; // ChestVo
    public const string SWITCH_ITEM_DIALOG_CLICK_SAVE_ALL_BTN = "m70"; // ChestVo

    public const string CLICK_TO_OPEN_TREASURE_BOX = "m71";
    public const string CHOICE_TOOLS_DIALOG_CLICK_LEFT_ICON = "m72"; // int
    public const string CHOICE_TOOLS_DIALOG_CLICK_EQUIP_BTN = "m73"; // string
    public const string CHOICE_TOOLS_DIALOG_CLICK_DEMOUNT_BTN = "m74"; // string
    public const string CHOICE_TOOLS_DIALOG_CLICK_BUY_BTN = "m75"; // string

    public const string ON_NPC_DEAD = "m76";
    public const string CONFIRM_TO_ATTACK_NPC = "m77"; // NPCActorVo
    public const string ON_NPC_ACTOR_VO_CHANGE = "m78";
    public const string CONFIRM_TRADE_WITH_NPC = "m79"; // TradeDialogDTO, List<TradeItemData>, List<TradeItemData>

    public const string CHOICE_SKILL_DIALOG_CHOICE_ONE_SKILL = "m80"; // string
    public const string CHOICE_SKILL_DIALOG_UPDATE_ONE_SKILL = "m81"; // string
    public const string CHOICE_SKILL_DIALOG_ON_CHANGE = "m82";

    public const string GAIN_TREASURE_BOX_TURN_CHIP_REWARD = "m83"; // List<ItemVo>
    public const string SHOP_DIALOG_BUY_MYCARD = "m84"; // string
    public const string SHOP_DIALOG_ACTIVITY_RECHARGE = "m85"; // string
    public const string CLOSE_GIFTSELETUI = "m86";
    public const string BUY_GIFT_PACK = "m87"; // int, int: what has caused the offer, and the pack
    public const string SHOP_DIALOG_BUY_OLD_MYCARD = "m88"; // string
    public const string SHOP_OLD_DIALOG_ACTIVITY_RECHARGE = "m89"; // string
}
