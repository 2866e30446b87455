using System.Globalization;
using System.Text.RegularExpressions;
using KeepTheLamp.Tests.Playthrough;
using KeepTheLamp.Tests.Progression;

namespace KeepTheLamp.Tests.Safehouse;

/// <summary>Tests of work at home. They compare the price on the screen with what the player has lost afterwards.</summary>
public abstract partial class ChoreTest : LoggedInTest
{
    protected const string Bed = "Bed", Kitchen = "Food", Bench = "Tool";

    protected Bot bot;

    protected static Dictionary<string, int> Possessions => new(
        MetaItemConfig.instance.itemList.Select(item => KeyValuePair.Create(item.ID, Owned(item.ID))))
    {
        ["stamina"] = Sight.Vitals.currentEnergy,
        ["food"] = Sight.Vitals.currentHungry,
    };

    [SetUp]
    public void CallBot() => bot = new Bot(game);

    /// <summary>Brings the player home at noon, with every kind of material in the storage box.</summary>
    public static LoggedInGame Stocked(LoggedInGame game, int houseLevel = 1)
    {
        game.NewRun().WithRadioSilence().Named().OnDay(1, hour: 12);
        if (houseLevel > 1) game.LivingAtLevel(houseLevel, workshops: 1);
        var materials = MetaItemConfig.instance.itemList.Where(item => item.type == MetaItem.ITEM_TYPE.MATERIAL || item.ID == Goods.Potato);
        Sight.Run.storageBox.itemVoList.AddRange(materials.Select(item => new MetaCombineInfo { metaID = item.ID, num = 40 }.ToItemVo()));
        return game;
    }

    protected static int Owned(string item) => Sight.Survivor.GetOwnItemNumByMetaId(item);

    protected static Dictionary<string, int> GoneSince(Dictionary<string, int> before) =>
        Possessions.Where(now => now.Value < before[now.Key]).ToDictionary(now => now.Key, now => before[now.Key] - now.Value);

    /// <summary>The price that the pictures and labels show.</summary>
    protected static Dictionary<string, int> Shown(IEnumerable<ItemIcon> costs) => costs.Where(cost => cost.IsActive).ToDictionary(
        cost => MetaItemConfig.instance.itemList.First(item => ItemArt.Icon(item.ID) == cost.icon.picture).ID, cost =>
            (int)NumberOn(cost.label));

    /// <summary>
    /// Presses a key that starts the work, and checks that it takes exactly the materials and the time that the price shows.
    /// </summary>
    protected void PayAsShown(WorkPriceView price, Key key, Func<bool> isDone)
    {
        var shown = Shown(price.itemIcons);
        if (price.energyCostTF.IsActive) shown["stamina"] = (int)NumberOn(price.energyCostTF);
        if (price.hungryCostTF.IsActive) shown["food"] = (int)NumberOn(price.hungryCostTF);
        var hours = price.timeCostTF.IsActive ? NumberOn(price.timeCostTF) : 0;
        var (before, begin) = (Possessions, Sight.Run.date.secondFromStart);

        game.Press(key);
        game.WaitUntil(isDone, "The work");

        Assert.That(GoneSince(before), Is.EquivalentTo(shown).And.Not.Empty);
        Assert.That(GameDateTime.GetHour(Sight.Run.date.secondFromStart - begin), Is.EqualTo(hours).Within(0.05));
        game.WaitForServer();
    }

    private static float NumberOn(Text label) => float.Parse(Number().Matches(label.text)[^1].Value, CultureInfo.InvariantCulture);

    [GeneratedRegex(@"[\d.]+")]
    private static partial Regex Number();
}
