namespace KeepTheLamp;

/// <summary>An item of the survival game.</summary>
public sealed class MetaItem
{
    public enum ITEM_TYPE { MATERIAL = 1, EQUIPMENT = 2, THROWABLE = 3, WEAPON = 4, FOOD = 5, PRESTIGE = 6, GIFT = 7, SKILL = 8 }

    public enum ITEM_WEAR_TYPE { NONE = -1, EQUIPMENT_HAT = 1, EQUIPMENT_SHIRT = 2, EQUIPMENT_BAG = 3, WEAPON = 4, USEABLE = 5 }

    private const float ReformedDurability = 2.5f;
    private const int BoughtWithCoins = 1;

    public int durability;
    public MetaItemEffect[] effect = [];
    /// <summary>The price of making it: stamina, food, materials and time.</summary>
    public int energyCost;
    /// <summary>How many are made at once.</summary>
    public int gainNum;
    public int hungryCost;
    public string ID = "";
    /// <summary>1: it can be made only with its blueprint.</summary>
    public int isUnlockByDiamond;
    public MetaCombineInfo[] itemCost = [];
    public int sortOrder;
    public int stack;
    public int timeCost;
    public int tradeValue;
    public ITEM_TYPE type;
    [Unread] public int unlockPrice;
    /// <summary>Of a weapon: how often its kind has to be rebuilt before it can be made.</summary>
    public short unlockLv;
    public ITEM_WEAR_TYPE wearType;
    /// <summary>The offer of the shop to which its card leads; empty for none.</summary>
    public string goShop = "";
    /// <summary>1: as a part of a cannon, it is paid only when the cannon first comes to a platform.</summary>
    public int Frist_Deduct;
    public int weight;
    public int workShopLevel;
    /// <summary>The tab of the workshop under which it is listed.</summary>
    public int workShopSubType;
    public string workShopType = "";
    /// <summary>The contents of a starting tool that is a box.</summary>
    public MetaCombineInfo[] boxItemInfo = [];
    public int outBuyType;
    public int outBuyPrice;
    /// <summary>1: a starting tool, which can be chosen before a run.</summary>
    public int isShowInPrepare;

    /// <summary>True for a starting tool that costs coins. The others cost diamonds.</summary>
    public bool IsToolForCoins => outBuyType == BoughtWithCoins;

    public bool isUseable => type is ITEM_TYPE.FOOD or ITEM_TYPE.GIFT;

    public bool isHaveDurability => type == ITEM_TYPE.WEAPON;

    public bool isPrestige => type == ITEM_TYPE.PRESTIGE;

    public bool isSkill => type == ITEM_TYPE.SKILL;

    /// <summary>Two tools last for ever, and so does any weapon that was rebuilt twice.</summary>
    public bool NeverBreaks(int reformLv) => reformLv == 2 || ID is ItemIds.StreetLamp or ItemIds.NoonBell;

    public int GetDurabilityByReformLv(int reformLv) =>
        reformLv < 1 ? durability : Utile.RoundToInt(durability * ReformedDurability);

    public WorkPrice CraftPrice(GameVo run) => new(
        WorkPrice.Share(itemCost, run.GetItemCostPercent(ID) * ReformDataMgr.Instance.GetReformMakeMultiple(ID)), timeCost,
        WorkPrice.Share(energyCost, run.energyCostPercent), WorkPrice.Share(hungryCost, run.hungryCostPercent));

    /// <summary>The price of sowing it in the garden. <see cref="timeCost"/> is how long it grows.</summary>
    public WorkPrice PlantPrice() => new(itemCost, Energy: energyCost);
}
