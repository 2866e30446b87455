namespace KeepTheLamp;

public static partial class GlobalConfig
{
    // Heroes
    public const int CHARACTER_DAVID = 0;
    public const int CHARACTER_REDGIRL = 1;
    public const int CHARACTER_COACH = 2;
    public const string CHARACTER_REDGIRL_SHOP_META_ID = "ShopItem017";
    public const string CHARACTER_COACH_SHOP_META_ID = "ShopItem018";
    public const int CHARACTER_COACH_DIAMOND_COST = 120;

    // A run of the survival game
    public const int SWITCH_TUTORIAL_GAME_TALK = 1;
    public const int GAME_MAX_REBORN_TIME = 1;
    public const int GAME_REBORN_DIAMOND_COST = 100;
    public const int GAIN_REWARD_BOX_PRE_DAY = 5;
    public const int FREE_REBORN_DAY_TIME = 3;
    public const int IN_GAME_EACH_SECOND_ADD_GAME_TIME_NUM = 120;
    public const int IN_GAME_SUB_PROPERTY_SECOUND = 10;
    public const int IN_GAME_EACH_SUB_HUNGRY_NUM = 5;
    public const int IN_GAME_EACH_SUB_ENERGY_NUM = 3;
    public const float IN_WEAK_PERCENT = 0.2f;
    public const float CRITICAL_HIT_PERCENT = 1.5f;
    public const float NO_ENERGY_DROP_MISS_RATE = 0.5f;
    public const int PLAYER_DEFAULT_BLOOD = 200;
    public const int PLAYER_DEFAULT_ENERGY = 300;
    public const int PLAYER_DEFAULT_HUNGRY = 300;
    public const int PLAYER_DEFAULT_WEIGHT = 100;
    public const float USE_ITEM_CD = 1;
    public const int ACTOR_PLAY_HIT_EFFECT_PERCENT = 10;
    public const float SCENE_ROOM_WIDTH = 7;
    public const float SCENE_ROOM_HEIGHT = 4.73f;
    public const int DOOR_MAX_BLOOD = 100;
    public const int ASK_VOTE_DIALOG_POP_DAY = 6;
    public const int DEV_GAME_OVER_POP_DAY = 30;
    public const float RIOT_POLICE_SUB_HIT_PERCENT = 0.9f;
    public const float FINAL_FIGHT_COUNT_DOWN_TIME = 180;
    public const int ContinuedTime = 300;

    // The world map
    public const int BIG_MAP_MOVE_ENTER_STREET_PERCENT = 5;
    public const int BIG_MAP_MOVE_EACH_TILE_HUNGRY_COST = 5;
    public const int BIG_MAP_MOVE_EACH_TILE_ENERGY_COST = 5;
    public const float BIG_MAP_MOVE_EACH_TILE_BLOOD_COST_RATE = 1;
    public const float BIG_MAP_MOVE_EACH_TILE_HOUR_COST = 0.5f;
    public const int BIG_MAP_GROUP_NUM_X = 3;
    public const int BIG_MAP_GROUP_NUM_Y = 2;
    public const int BIG_MAP_EACH_GROUP_X_NUM = 10;
    public const int BIG_MAP_EACH_GROUP_Y_NUM = 10;
    public const int BIG_MAP_TILE_MAX_NUM_X = 30;
    public const int BIG_MAP_TILE_MAX_NUM_Y = 20;
    public const float BIG_MAP_TILE_WIDTH = 1.2f;
    public const float BIG_MAP_TILE_HEIGHT = 1.2f;
    public const float BIG_MAP_MOVE_SPEED_BASIC = 0.7f;
    public const int BOSS_BIG_MAP_SLEEP_ROUND_NUM = 3;
    public const int BIG_MAP_NPC_HOUSE_NUM = 2;

    /// <summary>Who speaks up on the map, and on which day.</summary>
    public static readonly (string Dialogue, int Day)[] BIG_MAP_DIALOGUES =
    [
        ("Dialogue014", 1), ("Dialogue016", 5), ("Dialogue017", 7), ("Dialogue018", 6), ("Dialogue019", 45),
    ];

    // NPCs and trade
    public const int MAX_KILL_NPC_TO_HATRED_NUM = 2;
    public const int NPC_RELATIONSHIP_LOW = 10;
    public const int NPC_RELATIONSHIP_MIDDLE = 20;
    public const int NPC_RELATIONSHIP_HIGHT = 30;
    public const int TRADE_FAIR_DEALING_PERCENT = 10;

    // Rewards for adverts and sharing
    public const int IAD_SHOP_BTN_REWARD_COINS_NUM = 100;
    public const float IAD_SHOP_BTN_GAP_SECOND = 900;
    public const int IAD_GAME_GAIN_REWARD_DAY_GAP = 3;
    public const int GAME_SHARE_GAIN_DIAMOND_NUM = 200;

    // Products of the store
    public const string IAP_DIAMOND_01 = "wraithmoor.diamond01";
    public const string IAP_DIAMOND_02 = "wraithmoor.diamond02";
    public const string IAP_DIAMOND_03 = "wraithmoor.diamond03";
    public const string IAP_DIAMOND_04 = "wraithmoor.diamond04";
    public const string IAP_DIAMOND_05 = "wraithmoor.diamond05";
    public const string IAP_DIAMOND_06 = "wraithmoor.diamond06";
    public const string IAP_RED_GIRL = "wraithmoor.lisa";
    public const string IAP_TUZHI_01 = "wraithmoor.shopItem004.n";
    public const string IAP_TUZHI_02 = "wraithmoor.shopItem005.n";
    public const string IAP_TUZHI_03 = "wraithmoor.shopItem006.n";
    public const string IAP_TUZHI_04 = "wraithmoor.shopItem007.n";
    public const string IAP_TUZHI_05 = "wraithmoor.shopItem008.n";
    public const string IAP_TUZHI_06 = "wraithmoor.shopItem010.n";

    // What the server is told about this program
    public const uint DEVICE_PLATFORM = 2;
    public const uint GAME_LOGIN_TYPE_NONE = 0;
    public const uint GAME_LOGIN_TYPE_WECHAT = 1;
    public const uint GAME_LOGIN_TYPE_QQ = 2;
}
