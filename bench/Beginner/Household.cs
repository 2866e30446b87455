/*
 * Plays one stay at home, which Life calls before each trip. Stay empties the bag into storage,
 * spends from there on workshops, garden, cooking and sleep, and packs a new bag last. Earlier
 * steps have first pick of the materials, so their order sets the priorities. Storage, workshop
 * levels, garden and house carry over to the next stay.
 */
namespace KeepTheLamp.Bench.Beginner;

/// <summary>What a beginner does at home: build, cook, plant, eat, sleep and pack.</summary>
public sealed class Household(Survivor survivor, Bag bag, Fight fight)
{
    private const int Beds = 2;
    private const int Spare = 6;
    /// <summary>
    /// Share of the weight limit that packing may use; the rest is room for finds.
    /// </summary>
    private const float FullPack = 0.6f;

    private static readonly string[] workshops = [MetaWorkshopConfig.WORKSHOP_TYPE_BED, MetaWorkshopConfig.WORKSHOP_TYPE_FOOD, MetaWorkshopConfig.WORKSHOP_TYPE_TOOL];

    private readonly Bag storage = new();
    private readonly Dictionary<string, int> levels = [];
    private readonly List<(MetaItem Crop, int RipeAt)> garden = [];
    private SafeZoneInfo house = DefendConfig.Instance.GetSafeZoneInfo(1)!;
    /// <summary>
    /// The game second before which the survivor can't go to bed again.
    /// </summary>
    private int awakeUntil;

    public void Stay()
    {
        bag.MoveAllTo(storage);
        Build();
        Garden();
        foreach (var recipe in MetaItemConfig.instance.itemList.Where(IsWanted)) Make(recipe);
        survivor.EatAndMend(storage, mendBelow: 0.7f);
        Sleep();
        Pack();
    }

    private void Build()
    {
        foreach (var type in workshops)
        {
            var level = levels.GetValueOrDefault(type) + 1;
            // The house caps the workshops, and each rises by at most one level a stay. Beds come
            // first in the list, so they get the materials first.
            if (level > house.house || !TryPay(MetaWorkshopConfig.instance.GetWorkshopLevelInfo(type, level)!)) continue;
            levels[type] = level;
        }

        // Only the first steps: the later ones take what neighbours give for a defended night.
        var next = DefendConfig.Instance.GetSafeZoneInfo(house.level + 1)!;
        var cost = Array.ConvertAll(next.makeId, part => new MetaCombineInfo { metaID = part.id, num = part.count });
        if (!storage.Covers(cost)) return;

        storage.Pay(cost);
        house = next;
    }

    /// <summary>
    /// Pays all or nothing: unless storage covers the whole cost, neither items nor time nor
    /// stamina are spent.
    /// </summary>
    private bool TryPay(MetaWorkShopLevelInfo next)
    {
        if (!storage.Covers(next.itemCost)) return false;

        storage.Pay(next.itemCost);
        survivor.Work(next.timeCost, 0, next.energyCost);
        return true;
    }

    private void Garden()
    {
        // The clock stands still between these two lines, so the beds harvested are exactly the
        // beds removed.
        foreach (var (crop, _) in garden.Where(bed => survivor.GameSeconds >= bed.RipeAt)) storage.Add(crop.ID, crop.gainNum);
        garden.RemoveAll(bed => survivor.GameSeconds >= bed.RipeAt);

        if (!levels.ContainsKey(MetaWorkshopConfig.WORKSHOP_TYPE_GARDEN))
        {
            if (!TryPay(MetaWorkshopConfig.instance.GetWorkshopLevelInfo(MetaWorkshopConfig.WORKSHOP_TYPE_GARDEN, 1)!)) return;
            levels[MetaWorkshopConfig.WORKSHOP_TYPE_GARDEN] = 1;
        }

        // Takes the first crop in table order that feeds; the table must have one, or First
        // throws.
        var food = MetaItemConfig.instance.itemList.First(item => item.workShopType == MetaWorkshopConfig.WORKSHOP_TYPE_GARDEN && survivor.GainOfFood(item) > 0);
        while (garden.Count < Beds && storage.Covers(food.itemCost))
        {
            storage.Pay(food.itemCost);
            // Ripens by the game clock, also while the survivor is away, but is only harvested at
            // a later stay.
            garden.Add((food, survivor.GameSeconds + food.timeCost));
        }
    }

    /// <summary>
    /// A workshop not yet built counts as level 0, which rules out recipes that need level 1 or
    /// more.
    /// </summary>
    private bool IsWanted(MetaItem item) =>
        item.type is MetaItem.ITEM_TYPE.FOOD or MetaItem.ITEM_TYPE.WEAPON
        && item.isUnlockByDiamond == 0
        && item.workShopSubType > 0
        && levels.GetValueOrDefault(item.workShopType) >= item.workShopLevel;

    private void Make(MetaItem recipe)
    {
        // Leaves more than 60 stamina after each piece. The limit is checked before cooking, so a
        // recipe that yields 2 can lift a stock of 5 to 7.
        while (storage.Covers(recipe.itemCost) && survivor.Stamina > recipe.energyCost + 60 && storage.Count(recipe.ID) < (recipe.isHaveDurability ? 1 : Spare))
        {
            storage.Pay(recipe.itemCost);
            survivor.Work(recipe.timeCost, recipe.hungryCost, recipe.energyCost);
            storage.Add(recipe.ID, recipe.gainNum);
        }
    }

    private void Sleep()
    {
        if (!levels.TryGetValue(MetaWorkshopConfig.WORKSHOP_TYPE_BED, out var bed)) return;

        // Ends when food falls to 60 even if the survivor is still tired, so an empty larder can't
        // trap the loop.
        while (survivor.IsAlive && survivor.Food > 60 && (survivor.Stamina < 150 || survivor.BloodShare < 0.6f))
        {
            if (survivor.GameSeconds < awakeUntil)
            {
                // Thirty seconds indoors pass an hour of game time, with the usual hunger, until
                // sleep is possible again.
                survivor.SpendIndoors(30);
            }
            else
            {
                var night = MetaWorkshopConfig.instance.GetSleepInfoByLevelAndIndex(bed, 2)!;
                survivor.Sleep(night);
                awakeUntil = survivor.GameSeconds + night.sleepBuffTime;
            }
            survivor.EatAndMend(storage, mendBelow: 0.4f);
        }
    }

    private void Pack()
    {
        // Durable things go first, before food and bullets use up the weight. The copy is needed
        // because the loop takes from storage.
        foreach (var item in storage.Items.OrderBy(item => item.isHaveDurability ? 0 : 1).ToList())
        {
            var most = item.type switch
            {
                MetaItem.ITEM_TYPE.WEAPON => 1,
                MetaItem.ITEM_TYPE.FOOD => 3,
                _ => fight.IsAmmunition(item.ID) ? 40 : 0,
            };
            var num = Math.Min(most, storage.Count(item.ID));
            // A kind is packed in full or not at all: with a limit of 60 and 50 in the bag, three
            // meals of weight 4 stay at home, but a lighter kind later on may still fit.
            if (num == 0 || bag.Weight + num * item.weight > GameVariable.PlayerInitWeight * FullPack) continue;

            storage.Take(item.ID, num);
            bag.Add(item.ID, num);
        }
    }
}
