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
    public int energyCost;
    public int gainNum;
    public int hungryCost;
    public string ID = "";
    public int isUnlockByDiamond;
    public MetaCombineInfo[] itemCost = [];
    public int sortOrder;
    public int stack;
    public int timeCost;
    public int tradeValue;
    public ITEM_TYPE type;
    [Unread] public int unlockPrice;
    public short unlockLv;
    public ITEM_WEAR_TYPE wearType;
    public string goShop = "";
    public int Frist_Deduct;
    public int weight;
    public int workShopLevel;
    public int workShopSubType;
    public string workShopType = "";
    public MetaCombineInfo[] boxItemInfo = [];
    public int outBuyType;
    public int outBuyPrice;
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
