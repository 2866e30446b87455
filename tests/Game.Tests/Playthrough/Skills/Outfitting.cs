using static KeepTheLamp.Tests.Playthrough.Sight;

namespace KeepTheLamp.Tests.Playthrough;

/// <summary>
/// Makes and puts on the best weapons and clothes of the story mode. Each method goes from the home screen and back to it.
/// </summary>
public static class Outfitting
{
    private const int Heals = 11;
    private const int Sweeps = 3, Melee = 1;
    private const float SecondsToMake = 5;

    private static BagMgr Owned => BagMgr.Instance;

    private static IEnumerable<BagShowItem> Entries => Owned.Listed(BagItemType.Weapon).Concat(Owned.Listed(BagItemType.Equip));

    public static IEnumerable<BagEquipBase> Worn => Entries.Where(entry => entry.IsWorn).Select(entry => entry.Piece!);

    public static IEnumerable<BagEquipBase> Spare => Entries.Where(entry => !entry.IsWorn).Select(entry => entry.Piece!);

    /// <summary>Makes weapons and clothes that the hero would wear. Other chips are kept for stars.</summary>
    public static void Compose(this Bot bot)
    {
        while (Owned.Listed(BagItemType.Chip).FirstOrDefault(chip => chip.IsComposable && MakesBetter(chip.id)).id is > 0 and var id)
        {
            bot.Note($"makes something of chips {id}");
            bot.TakeFromBag("Chips", new BagShowItem(id, BagItemType.Chip), "MixBtn");
            bot.WaitUpTo(SecondsToMake, () => IsOpen(nameof(GainItemsUI)));
            bot.AnswerDialogs();
            bot.PutOnTheBest();
        }
    }

    /// <returns>Whether there was one.</returns>
    public static bool UseUp(this Bot bot, int item)
    {
        if (Owned.GetOwnedCount(item) == 0) return false;

        bot.Note($"uses item {item}");
        bot.TakeFromBag("Items", new BagShowItem(item, BagItemType.Item), "UseBtn");
        bot.AnswerDialogs();
        return true;
    }

    /// <summary>Puts on the best weapons, clothes and medicine.</summary>
    public static void PutOnTheBest(this Bot bot)
    {
        while (Spare.Where(IsBetter).MaxBy(Rank) is { } piece)
        {
            bot.Note($"puts on {piece.Kind} {piece.id}");
            var screen = bot.LookAtHero();
            if (piece is BagWeapon && Rival(piece) is { } old)
            {
                bot.Tap(screen.weapons.Single(slot => slot.CurId == old.id).SceneObject);
                bot.Tap("Candidate/TakeOffBtn");
            }
            bot.Tap(piece is BagWeapon ? "Bag/Tabs/Weapons" : "Bag/Tabs/Clothes");
            bot.TapEntry(screen.listView, new BagShowItem(piece.id, piece.Kind));
            bot.Tap("EquipInfoUI/ContentPanel/WearBtn");
        }
        while (HeroMgr.Instance.HasRoomFor(EquipType.Item) && Owned.Fitting(EquipType.Item).FirstOrDefault(IsSpareFood) is > 0 and var food)
        {
            bot.Note($"packs item {food}");
            var screen = bot.LookAtHero();
            bot.Tap("Bag/Tabs/Items");
            bot.TapEntry(screen.listView, new BagShowItem(food, BagItemType.Item));
            bot.Tap("EquipItemInfoUI/ContentPanel/WearBtn");
        }
        bot.AnswerDialogs();
    }

    public static bool IsFood(int item) => ItemConfig.Instance.GetItemInfoById(item) is { effect: [{ type: Heals }, ..] };

    /// <summary>
    /// How good a piece is: first by quality, then weapons that hit several enemies, then those that don't wear out quickly.
    /// </summary>
    public static int Rank(BagEquipBase piece) =>
        3 * piece.Quality + piece switch { BagWeapon { config.Effect: Sweeps } => 2, BagWeapon { config.Type: Melee } => 1, _ => 0 };

    /// <summary>Taps an entry of a list, and scrolls there first if needed.</summary>
    public static void TapEntry(this Bot bot, BagListView list, BagShowItem entry)
    {
        const int turnsOneWay = 30;
        for (var turn = 0; Cell() == null; turn++)
        {
            if (turn > 2 * turnsOneWay) throw bot.Stuck($"No cell for {entry.itemType} {entry.id}");
            Input.Move(Input.Mouse, TestGame.PlaceOf(list.SceneObject));
            Input.TurnWheel(turn < turnsOneWay ? -1 : 1);
            bot.Wait();
        }
        bot.Tap(Cell()!);

        SceneObject? Cell() => list.SceneObject.GetComponentsBelow<ItemView>().Select(view => view.SceneObject)
            .FirstOrDefault(view => view.IsActive && view.Transform.Parent!.SceneObject.Name == $"{entry.itemType}{entry.id}");
    }

    private static void TakeFromBag(this Bot bot, string tab, BagShowItem entry, string button)
    {
        bot.AnswerDialogs();
        bot.Tap("SetUpSceneUI/Bottom/Bag");
        bot.Tap($"Tabs/{tab}");
        bot.TapEntry(UIMgr.Instance.GetOpen<BagUI>()!.listView, entry);
        bot.Tap($"Buttons/{button}");
    }

    private static HeroInfoUI LookAtHero(this Bot bot)
    {
        if (!IsOpen(nameof(HeroInfoUI)))
        {
            bot.AnswerDialogs();
            bot.Tap("SetUpSceneUI/Bottom/Hero");
        }
        return UIMgr.Instance.GetOpen<HeroInfoUI>()!;
    }

    private static bool IsSpareFood(int item) => IsFood(item) && !Owned.CheckItemEquiped(BagItemType.Item, item);

    private static bool MakesBetter(int chip)
    {
        var row = ItemConfig.Instance.GetItemInfoById(chip)!;
        var made = new Pb.BagEquip { Id = row.relationId };
        return IsBetter(row.make == ItemInfo.MakesWeapon ? new BagWeapon(made) : new BagEquip(made));
    }

    private static bool IsBetter(BagEquipBase piece) => Rival(piece) is not { } rival || Rank(piece) > Rank(rival);

    /// <summary>The worn piece that a new one would replace.</summary>
    private static BagEquipBase? Rival(BagEquipBase piece) => piece is BagWeapon && HeroMgr.Instance.HasRoomFor(EquipType.Weapon)
        ? null
        : Worn.Where(worn => worn.Slot == piece.Slot).MinBy(Rank);
}
