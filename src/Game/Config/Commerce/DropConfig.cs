namespace KeepTheLamp;

/// <summary>The shop of the story mode: parcels and their chances, offers, and the prices of reviving.</summary>
public sealed class DropConfig : TableReader<DropConfig>
{
    private const int RefreshesPerPriceStep = 10;

    public DrawInfo[] Draw = [];
    [Unread] public DropShop[] shop = [];
    [Unread] public DropShop2[] shop2 = [];
    public DropShop3[] shop3 = [];
    public DropShop4[] shop4 = [];
    public DropDShop[] D_shop = [];
    public ExpenseInfo[] expense = [];
    public PrestigeInfo[] prestige = [];
    public ProbabilityInfo[] WeaponWeight = [];
    public ProbabilityInfo[] EquipWeight = [];
    public ProbabilityInfo[] ItemWeight = [];

    public void Initialize(string json) => Read("Drop", json);

    public DrawInfo? GetDrawInfo() => Draw.At(0, "=====GetDrawInfo==============");

    public DrawInfo[] GetDrawInfoList() => Draw;

    public ProbabilityInfo[] GetWeaponWeightList() => WeaponWeight;

    public ProbabilityInfo[] GetEquipWeightList() => EquipWeight;

    public ProbabilityInfo[] GetItemWeightList() => ItemWeight;

    /// <summary>All that a parcel can hold, with the chances. The server draws from this list, and the player can read it.</summary>
    public List<ProbShowItem> GetOdds()
    {
        return
        [
            .. Of(GetWeaponWeightList(), BagItemType.Weapon),
            .. Of(GetEquipWeightList(), BagItemType.Equip),
            .. Of(GetItemWeightList(), BagItemType.Item),
        ];

        static IEnumerable<ProbShowItem> Of(ProbabilityInfo[] rows, BagItemType type) =>
            rows.Select(row => new ProbShowItem(row.id, row.prob, type, row.count));
    }

    public int GetRdmShopFreeCount() => shop3[0].presented;

    /// <param name="count">How often the player has changed the offers already.</param>
    public int GetRdmRefreshPrice(int count)
    {
        var prices = shop3[0].pay;
        return prices[Math.Min(count / RefreshesPerPriceStep, prices.Length - 1)];
    }

    public DropShop4[] GetShop4List() => shop4;

    public int GetShop4Count() => shop4.Length;

    public DropShop4? GetShop4ItemById(int id) => shop4.At(id - 1, "");

    public DropDShop[] GetDShopList() => D_shop;

    /// <summary>The price of getting up again after <paramref name="count"/> times in the same fight.</summary>
    public int GetExpenseByCount(int count)
    {
        var prices = expense[0].price;
        if ((uint)count < (uint)prices.Length) return prices[count];

        Log.Info($"no price at {count}, the table has {prices.Length}");
        return 0;
    }

    public int GetMaxReviveCount() => expense[0].price.Length;

    public PrestigeInfo? GetPrestigeInfoByID(string id) => Array.Find(prestige, row => row.ID == id);
}
