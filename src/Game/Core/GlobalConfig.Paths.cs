namespace KeepTheLamp;

// Folders and files of the content.
public static partial class GlobalConfig
{
    // Pictures
    public const string ICON_FOLDER_PATH = "Img/Item";
    public const string BUFF_FOLDER_PATH = "Img/Buff";
    public const string NPC_ICON_FOLDER_PATH = "Img/Npc";
    public const string CANNON_IMG_PATH = "Img/Cannon";
    public const string HOUSE_IMG_PATH = "Img/House";
    public const string SHOP_ITEM_IMG_PATH = "Img/ShopItem";

    // Templates and effects
    public const string ITEM_QUALITY_EFFECT = "Effect/UiEffect";
    public const string ITEM_PREFAB_FOLDER_PATH = "Prefab/Item";
    public const string BIG_MAP_BUILDING_PREFAB_FOLDER_PATH = "Prefab/BigMap/Building";
    public const string BIG_MAP_BOSS_ICON_PREFAB_FOLODER_PATH = "Prefab/BigMap/Boss";
    public const string ZOMBIE_SHOW_EFFECT = "Effect/Prefabs/UITX_csongmen";
    public const string CLOTH_EFFECT_PATH = "Prefab/Actor/Equip/";
    public const string WEAPON_PREFAB_PATH = "Prefab/Actor/Weapon/";
    public const string WEAPON_BULLET_ICON_PATH = "Prefab/Actor/Weapon/Common/Bullet/Icon/";
    public const string WEAPON_BULLET_PREFAB_PATH = "Prefab/Actor/Weapon/Common/Bullet/Head/";
    public const string WEAPON_SHELL_PREFAB_PATH = "Prefab/Actor/Weapon/Common/Bullet/Sheel/";
    public const string WEAPON_SPARK_PREFAB_PATH = "Prefab/Actor/Weapon/Common/Spark/";
    public const string WEAPON_HIT_FX_PREFAB_PATH = "Prefab/Actor/Weapon/Common/HitFX/";
    public const string InvincibleEffectPath = "Effect/Prefabs/UITX_fuhuo";
    public const string GuideComicPath = "ComicGuidePic";

    // Templates of the story mode's widgets
    public const string DialogItem = "ServerGame/Prefabs/DialogItem";
    public const string DiamondShopPath = "ServerGame/Prefabs/DialogItem/DiamonShopView";
    public const string ItemShopPath = "ServerGame/Prefabs/DialogItem/ItemInfo";
    public const string ComicPrefabPath = "ServerGame/Prefabs/DialogItem/Comic";

    // Weapons, and what lies about on a defence night
    public const string WEAPON_HAND_META = "MetaWeaponHand";
    public const string WEAPON_META_PATH = "Meta/Weapon";
    public const string TD_PICK_UP_ITEM_NAME = "PickUpItme";
}
