namespace KeepTheLamp;

// Names of scenes, tags and layers.
public static partial class GlobalConfig
{
    /// <summary>The tags of objects, as behaviour trees name them.</summary>
    public enum ALL_TAG { NONE, Actor, GoodGuy, BadGuy, RoadBlock, Wall, Door, Weapon }

    public enum DIRECTION_2D { LEFT, RIGHT }

    // Scenes
    public const string SCENE_START = "StartUp";
    public const string SCENE_TUTORIAL = "TutorialScene";
    public const string SCENE_CG = "StartCGScene";
    public const string SCENE_WELCOME = "Welcome";
    public const string SCENE_LOADING = "LoadingScene";
    public const string SCENE_MAP = "MapScene";
    public const string SCENE_MAIN = "MainScene";
    public const string SCENE_AIRPORT = "AirportScene";
    public const string SCENE_STREET = "StreetScene";
    public const string SCENE_FINISH = "StoryScene";
    public const string SCENE_DEFENCE = "DefendGameScene";
    public const string SCENE_GAME = "GameScene";

    // Languages
    public const string I18N_ZH = "ZH_CN";
    public const string I18N_EN = "EN_US";

    // Tags
    public const string TAG_GOOD_GUY = "GoodGuy";
    public const string TAG_BAD_GUY = "BadGuy";
    public const string TAG_ROAD_BLOCK = "RoadBlock";
    public const string TAG_WALL = "Wall";
    public const string TAG_DOOR = "Door";
    public const string TAG_LIFT = "Lift";
    public const string TAG_WEAPON = "Weapon";

    // Layers: one for sorting, the others for cameras and physics
    public const string LAYER_STATIC_PHYSIC_BLOCK = "PhysicStaicBlock";
    public const string LAYER_ITEM_PHYSIC_BLOCK = "PhysicItemBlock";
    public const string LAYER_ACTOR = "Actor";
    public const string LAYER_GAMESCENE = "GameScene";
    public const string LAYER_SPECIAL = "Special";
    public const string LAYER_EFFECT = "Effect";
    public const string LAYER_BULLET = "Bullet";
    public const string LAYER_ACTORUI = "ActorUI";

    // Items that the rules know
    public const string COINS_META_ID = "Item7001";
    public const string PRESTIGE_META_ID = "Item7020";
    public const string DIAMOND_META_ID = "Item7002";
    public const string FERTILIZER_META_ID = "Item1023";
    public const string DEFAULT_SKILL_META_ID = "Skill01";

    // Buffs
    public const string BUFF_ID_NO_SLEEP = "Buff001";
    public const string BUFF_ID_IN_NIGHT = "Buff002";
    public const string BUFF_ID_NO_ENERGY = "Buff003";
    public const string BUFF_NPC_KILLER = "Buff004";
    public const string BUFF_SAVE_HOUSE = "Buff005";
    public const string BUFF_GLOBAL = "Buff006";
}
