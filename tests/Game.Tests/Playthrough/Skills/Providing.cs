using static KeepTheLamp.MetaWorkshopConfig;
using static KeepTheLamp.Tests.Goods;
using static KeepTheLamp.Tests.Playthrough.Sight;

namespace KeepTheLamp.Tests.Playthrough;

/// <summary>An evening at home: builds, makes and plants things, sleeps, and packs for the next day.</summary>
public static class Providing
{
    /// <summary>The damage of the weapons in store that is enough for the next boss.</summary>
    private const int BlowsInStore = 3000;

    private const int BottlesInStore = 3, NailsInStore = 30, TwineInStore = 4, Armful = 10, FoodInStore = 500;

    /// <summary>The number of bullets to keep, with a pistol that lasts for them.</summary>
    private const int ShotsInStore = 70;

    /// <summary>How full the bag is packed. The rest is for finds.</summary>
    private const float PackedShare = 0.75f;

    private static readonly (string Workshop, int Level)[] improvements =
    [
        (WORKSHOP_TYPE_BED, 1), (WORKSHOP_TYPE_FOOD, 1), (WORKSHOP_TYPE_TOOL, 1),
        (WORKSHOP_TYPE_TOOL, 2), (WORKSHOP_TYPE_FOOD, 2), (WORKSHOP_TYPE_BED, 2),
        (WORKSHOP_TYPE_BED, 3), (WORKSHOP_TYPE_TOOL, 3), (WORKSHOP_TYPE_FOOD, 3),
    ];

    private static readonly string[] recipes =
    [
        SchoolBag, ShoppingBag, SofaJacket, Roast, HotNoodles, BakedPotatoes, HerbTea, Bandage,
        Axe, Bat, Pistol, PistolRounds, FireBottle, Nails, Twine,
    ];

    public static bool HasBed => Run.bedWorkshopLevel > 0 || CanImprove((WORKSHOP_TYPE_BED, 1));

    /// <summary>The game seconds until the hero can sleep again.</summary>
    public static int WideAwakeFor =>
        Survivor.GetBuffVoByID(GlobalConfig.BUFF_ID_NO_SLEEP) is { } awake ? awake.finishTime - Run.date.secondFromStart : 0;

    private static bool CanSleep => Run.bedWorkshopLevel > 0 && WideAwakeFor <= 0;

    private static PrestigeItemMgr House => PrestigeItemMgr.Instance;

    /// <summary>Whether an item is needed at home, although it isn't useful on the way.</summary>
    public static bool Lacks(string item) =>
        Owned(item) < Parts.Reserved(item) || item == Scrap || (item == Planks && Owned(item) < Armful);

    public static void KeepHouse(this Bot bot)
    {
        bot.Pack();
        while (bot.LookAfterHimself()) { }
        bot.BuySupplies();
        if (!Living.IsHurt || !CanSleep) bot.Work();
        bot.SitItOut();
        if (CanSleep && bot.Sleep(length: 2))
        {
            bot.IsCornered = false;
            bot.Work();
        }
        if (bot.IsUpForANight()) bot.HoldTheHouse();
        bot.Pack();
    }

    /// <summary>Puts everything into the storage box, and takes out what is needed on the way.</summary>
    public static void Pack(this Bot bot)
    {
        bot.Note("packs his bag");
        var box = All<SafeHouseFurniture>().First(thing => thing.type == SafeHouseFurniture.TYPE.STORAGE);
        var window = bot.Open<ItemSwithDialog>(box, dialog => dialog.isSafeHouseStorage).SceneObject;
        bot.Press(Key.Q);

        var stored = Run.storageBox.itemVoList;
        while (stored.Where(item => Needs.Of(item) >= Needs.ForTheRoad && HasRoomFor(item)).MaxBy(Needs.Of) is { } wanted)
        {
            if (!bot.Move(wanted, window, "Chest")) break;
        }
        while (Bag.Where(item => Needs.Of(item) < Needs.ForTheRoad).MinBy(Needs.Of) is { } spare && bot.Move(spare, window, "Bag")) { }
        bot.Note($"carries {List(Bag)}; keeps {List(stored)}");
        bot.AnswerDialogs();
    }

    /// <summary>Stays at home until the hero can sleep again, if he is badly hurt and has no medicine.</summary>
    private static void SitItOut(this Bot bot)
    {
        while (Run.bedWorkshopLevel > 0 && WideAwakeFor > 0 && Living.IsHurt && Eating.Store(AllOwned, Eating.Food) > 0)
        {
            bot.Note("waits until he can sleep");
            if (!bot.DealWithTrouble()) bot.Wait(1);
        }
    }

    private static bool HasRoomFor(ItemVo item) => Survivor.GetCanSwitchItemByVo(item) > 0
        && (Needs.Of(item) >= Needs.Vital || Survivor.GetBagItemTotalWeight() < PackedShare * Vitals.maxWeight);

    private static void Work(this Bot bot)
    {
        while (bot.DoOneJob()) { }
        foreach (var garden in All<SafeHouseGarden>())
        {
            while (IsWorthTending(garden.Plot) && bot.Tend(garden)) { }
        }
    }

    private static bool DoOneJob(this Bot bot)
    {
        var (step, item) = (Array.Find(improvements, CanImprove), Array.Find(recipes, IsWorthMaking));
        if (item != null && step.Level != 1) return bot.Make(item);
        if (step.Workshop != null) return bot.Improve(step.Workshop);
        if (!bot.AreCannonsReady() && bot.ArmTheHouse()) return true;
        return House.CheckHouseCanUpgrade() && bot.Afford(DefendConfig.Instance.GetSafeZoneInfo(House.HouseLevel + 1)!.makeId)
            && bot.UpgradeHouse();
    }

    private static bool CanImprove((string Workshop, int Level) step)
    {
        var built = House.GetServerWorkShopLv(step.Workshop);
        if (Run.GetWorkshopLevelByType(step.Workshop) != step.Level - 1) return false;
        if (built >= step.Level) return LevelOf(step.Workshop, built).RepairPrice().CanBePaid;
        return House.CheckWorkShopCanUpgrade(step.Workshop) && LevelOf(step.Workshop, step.Level).BuildPrice().CanBePaid;
    }

    private static MetaWorkShopLevelInfo LevelOf(string workshop, int level) =>
        MetaWorkshopConfig.instance.GetWorkshopLevelInfo(workshop, level)!;

    private static bool IsWorthMaking(string id)
    {
        var (row, price) = (Row(id), Row(id).CraftPrice(Run));
        if (Run.GetWorkshopLevelByType(row.workShopType) < row.workShopLevel || !price.CanBePaid) return false;
        if (price.Items.Any(cost => Owned(cost.metaID) - cost.num < Parts.Reserved(cost.metaID))) return false;

        return row.type switch
        {
            MetaItem.ITEM_TYPE.WEAPON when id == Pistol =>
                Owned(PistolRounds) >= ShotsInStore / 2 && GunsFor(PistolRounds).All(gun => gun.durability < ShotsInStore),
            MetaItem.ITEM_TYPE.WEAPON => id == Axe
                ? Needs.BlowsLeft(AllOwned.Where(his => his.metaID == Axe)) < BlowsInStore
                : Needs.BlowsLeft(AllOwned) < BlowsInStore,
            MetaItem.ITEM_TYPE.EQUIPMENT => !AllOwned.Any(his => his.meta!.wearType == row.wearType && his.meta.tradeValue >= row.tradeValue),
            MetaItem.ITEM_TYPE.THROWABLE => Owned(id) < BottlesInStore,
            _ when id == Nails => Owned(id) < NailsInStore && Owned(Planks) > Armful,
            _ when id == Twine => Owned(id) < TwineInStore,
            MetaItem.ITEM_TYPE.MATERIAL => Owned(id) < Math.Min(ShotsInStore, GunsFor(id).Sum(gun => gun.durability)),
            _ when id is Bandage or HerbTea => Eating.Store(AllOwned, Eating.Health) < Needs.MedicineEnough,
            _ => Eating.ReadyFood(AllOwned) < (Owned(Planks) > Armful ? Needs.FoodEnough : FoodInStore),
        };
    }

    private static IEnumerable<ItemVo> GunsFor(string rounds) => AllOwned.Where(gun => AsWeapon(gun)?.bulletMetaID == rounds);

    private static bool IsWorthTending(GardenVo plot)
    {
        const int handful = 4;
        if (plot.isDuringUse) return plot.IsAlreadyFinish();
        var canDig = Run.toolWorkshopLevel > 1 && LevelOf(WORKSHOP_TYPE_GARDEN, 1).BuildPrice().CanBePaid;
        return Owned(Seeds) >= handful && (plot.isAlreadyFixed || canDig);
    }
}
