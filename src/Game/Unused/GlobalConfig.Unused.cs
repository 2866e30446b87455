namespace KeepTheLamp;

// The game doesn't read these constants, and some are wrong: a revival doesn't cost 100 diamonds. Hot-fix scripts may use them.
public static partial class GlobalConfig
{
    public const string SORTING_LAYER_NAME_GAME = "Game";
    public const string PROP_ITEM_FOLDER_PATH = "Img/PropItem";
    public const string SOUND_FX_PREFAB_PATH = "Prefab/Sound/SoundFX";
    public const string DEFEND_GAME_ITEM_PATH = "Prefab/GameScene/TD/";
    public const string ACTOR_ENEMEY_ITEM_PATH = "Prefab/Actor/Enemey/";
    public const string TXEffectPath = "Effect/Prefabs";
    public const string ItemPath = "ServerGame/Prefabs/DialogItem/ItemView";
    public const string EquipPath = "ServerGame/Prefabs/DialogItem/EquipView";
    public const string StarItemPath = "ServerGame/Prefabs/DialogItem/StarItemView";
    public const string ProbItemPath = "ServerGame/Prefabs/DialogItem/ProbItemView";
    public const string ItemTipPath = "ServerGame/Prefabs/DialogItem/ItemTipsView";
    public const string ItemNamePath = "ServerGame/Prefabs/DialogItem/ItemViewName";
    public const string RedTipItemPath = "ServerGame/Prefabs/DialogItem/RedTip";
    public const int TD_PICK_UP_ITEM_WEAPON_TYPE = 2;
    public const string CHARACTER_COACH_SHOP_META_ID = "ShopItem018";
    public const int CHARACTER_COACH_DIAMOND_COST = 120;
    public const int SWITCH_TUTORIAL_GAME_TALK = 1;
    public const int GAME_REBORN_DIAMOND_COST = 100;
    public const int GAME_MAX_REBORN_TIME = 1;
    public const int GAIN_REWARD_BOX_PRE_DAY = 5;
    public const int IN_GAME_SUB_PROPERTY_SECOUND = 10;
    public const int IN_GAME_EACH_SUB_HUNGRY_NUM = 5;
    public const int IN_GAME_EACH_SUB_ENERGY_NUM = 3;
    public const int PLAYER_DEFAULT_BLOOD = 200;
    public const int PLAYER_DEFAULT_WEIGHT = 100;
    public const float USE_ITEM_CD = 1;
    public const int ACTOR_PLAY_HIT_EFFECT_PERCENT = 10;
    public const int DEV_GAME_OVER_POP_DAY = 30;
    public const float FINAL_FIGHT_COUNT_DOWN_TIME = 180;
    public const int ContinuedTime = 300;
    public const float BIG_MAP_MOVE_EACH_TILE_BLOOD_COST_RATE = 1;
    public const int BIG_MAP_EACH_GROUP_Y_NUM = 10;
    public const int IAD_GAME_GAIN_REWARD_DAY_GAP = 3;
    public const int GAME_SHARE_GAIN_DIAMOND_NUM = 200;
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
    public const uint GAME_LOGIN_TYPE_NONE = 0;
    public const uint GAME_LOGIN_TYPE_WECHAT = 1;
    public const uint GAME_LOGIN_TYPE_QQ = 2;
}
