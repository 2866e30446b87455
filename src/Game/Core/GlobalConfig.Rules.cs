namespace KeepTheLamp;

// Numbers and names of the game's rules.
public static partial class GlobalConfig
{
    // Heroes
    public const int CHARACTER_DAVID = 0;
    public const int CHARACTER_REDGIRL = 1;
    public const int CHARACTER_COACH = 2;
    public const string CHARACTER_REDGIRL_SHOP_META_ID = "ShopItem017";

    // A run of the survival game
    public const int FREE_REBORN_DAY_TIME = 3;
    public const int IN_GAME_EACH_SECOND_ADD_GAME_TIME_NUM = 120;
    public const float IN_WEAK_PERCENT = 0.2f;
    public const float CRITICAL_HIT_PERCENT = 1.5f;
    public const float NO_ENERGY_DROP_MISS_RATE = 0.5f;
    public const int PLAYER_DEFAULT_ENERGY = 300;
    public const int PLAYER_DEFAULT_HUNGRY = 300;
    public const float SCENE_ROOM_WIDTH = 7;
    public const float SCENE_ROOM_HEIGHT = 4.73f;
    public const int DOOR_MAX_BLOOD = 100;
    public const int ASK_VOTE_DIALOG_POP_DAY = 6;
    public const float RIOT_POLICE_SUB_HIT_PERCENT = 0.9f;

    // The world map
    public const int BIG_MAP_MOVE_ENTER_STREET_PERCENT = 5;
    public const int BIG_MAP_MOVE_EACH_TILE_HUNGRY_COST = 5;
    public const int BIG_MAP_MOVE_EACH_TILE_ENERGY_COST = 5;
    public const float BIG_MAP_MOVE_EACH_TILE_HOUR_COST = 0.5f;
    public const int BIG_MAP_GROUP_NUM_X = 3;
    public const int BIG_MAP_GROUP_NUM_Y = 2;
    public const int BIG_MAP_EACH_GROUP_X_NUM = 10;
    public const int BIG_MAP_TILE_MAX_NUM_X = 30;
    public const int BIG_MAP_TILE_MAX_NUM_Y = 20;
    public const float BIG_MAP_TILE_WIDTH = 1.2f;
    public const float BIG_MAP_TILE_HEIGHT = 1.2f;
    public const float BIG_MAP_MOVE_SPEED_BASIC = 0.7f;
    public const int BOSS_BIG_MAP_SLEEP_ROUND_NUM = 3;
    public const int BIG_MAP_NPC_HOUSE_NUM = 2;

    /// <summary>The talks that begin by themselves on the world map, and their days.</summary>
    public static readonly (string Dialogue, int Day)[] BIG_MAP_DIALOGUES =
    [
        ("Dialogue014", 1), ("Dialogue016", 5), ("Dialogue017", 7), ("Dialogue018", 6), ("Dialogue019", 45),
    ];

    // NPCs and trade
    public const int MAX_KILL_NPC_TO_HATRED_NUM = 2;
    public const int NPC_RELATIONSHIP_LOW = 10;
    public const int NPC_RELATIONSHIP_MIDDLE = 20;
    public const int NPC_RELATIONSHIP_HIGHT = 30;

    /// <summary>A trade still counts as fair when one side gives up to so many percent more.</summary>
    public const int TRADE_FAIR_DEALING_PERCENT = 10;

    // Rewards for adverts and sharing
    public const int IAD_SHOP_BTN_REWARD_COINS_NUM = 100;
    public const float IAD_SHOP_BTN_GAP_SECOND = 900;

    // What the server is told about this program
    public const uint DEVICE_PLATFORM = 2;
}
