/*
 * Plays the story mode's offers by key press and compares what their screens promise with what the
 * player then owns. Promised reads the award cells of one card or step, Belongings takes stock of
 * the player under the same shown names, and NewSince hands the earlier and the present stock to
 * GainedSince. The earlier stock has to be taken before the purchase, or the goods would already
 * be in it.
 */
using KeepTheLamp.LocalServer;

namespace KeepTheLamp.Tests.Commerce;

/// <summary>The cards, bags and ladder of the story mode, reached from its home.</summary>
public sealed class StoryActivityTests : OfferTest
{
    private const string Panel = "ActivityListUI/ContentPanel/";

    [TestCase(1, Key.Z)]
    [TestCase(2, Key.X)]
    public void A_card_pays_at_once_and_once_a_day_until_it_runs_out(int card, Key key)
    {
        game.AtHomeWith().Hit(Key.G, Key.Digit3);
        var (row, before, label) = (CardConfig.Instance.GetCardInfoById(card), Current.Hero.diamond, $"{Panel}Tickets/{card}/Btn/Text");
        var price = TextOf(label);
        game.Hit(key);
        Pay(price);
        // The total allows one F_diamond and one daily sum, so pressing twice more must not pay a
        // second day.
        game.Hit(key, key);
        Assert.That(Current.Hero.diamond - before, Is.EqualTo(row.F_diamond + row.diamond));
        Assert.That((MYCardMgr.Instance.HasAnyCard, MYCardMgr.Instance.HasYearCard), Is.EqualTo((true, card == 2)));

        game.Pass(TimeSpan.FromDays(1));
        game.Hit(Key.Escape, Key.G, Key.Digit3, key, key);
        // The day brings one more daily sum, however often the key is pressed, and F_diamond is
        // still counted once.
        Assert.That(Current.Hero.diamond - before, Is.EqualTo(row.F_diamond + 2 * row.diamond));
        Assert.That(TextOf("Sums/Diamonds/Num"), Is.EqualTo($"{game.Server.The<Purse>()[MoneyKind.Diamonds]}"));

        // One day has passed already, so row.time - 1 more make up the full run: a row.time of 30
        // would give 1 + 29.
        game.Pass(TimeSpan.FromDays(row.time - 1));
        game.Hit(Key.Escape, Key.G, Key.Digit3);
        Assert.That((TextOf(label), MYCardMgr.Instance.HasAnyCard), Is.EqualTo((price, false)));
    }

    [TestCase(2, Key.X)]
    [TestCase(3, Key.C)]
    public void A_paid_bag_gives_what_it_shows_once(int place, Key key)
    {
        game.AtHomeWith().Hit(Key.G, Key.Digit2);
        // Places count from 1 and itemPacks from 0, so place 2 is index 1.
        var card =
            game.Find<ActivityListUI>("ActivityListUI").itemRoots.OfType<DailyGiftPackUI>().Single().itemPacks[place - 1].SceneObject;
        var (before, shown) = (Belongings(), Promised(card));
        game.Hit(key);
        Pay(card.Find("Btn/Text")!.GetComponent<Text>()!.text);
        game.Settle().Hit(key).PutGainsAway();
        // A second sale would show up here as goods beyond those the card promised.
        game.Hit(key);

        // Not.Empty keeps two empty lists from passing as a match.
        Assert.That(NewSince(before), Is.EquivalentTo(shown).And.Not.Empty);
    }

    [Test]
    public void Every_step_of_the_ladder_gives_what_it_shows()
    {
        var steps = game.AtHomeWith().Hit(Key.G, Key.Digit4).Find(Panel + "Ladder/List/Viewport/Content");
        // Ends when the sum paid reaches the value of the last step, so each purchase has to raise
        // TotalPay.
        while (ActivityMgr.Instance.TotalPay < ActivityConfig.Instance.Invest[^1].value)
        {
            ActivityMgr.Instance.Buy(ShopIds.StoryYearCard);
            game.PayAtTheTill();
        }
        game.Hit(Key.Escape, Key.G, Key.Digit4);
        for (var step = 0; step < ActivityConfig.Instance.Invest.Length; step++)
        {
            // Stock is taken anew for each step, so the gains of earlier steps don't count towards
            // this one.
            var (before, shown) = (Belongings(), Promised(steps.Children[step]));
            game.Tap(steps.Children[step].Find("Btn")!);
            game.PutGainsAway();
            Assert.That(NewSince(before), Is.EquivalentTo(shown).And.Not.Empty, $"Step {step + 1}");
        }
        Assert.That(ActivityMgr.Instance.HasReady(ActivityType.Invest), Is.False);
    }

    /// <summary>What a screen shows, by name. A bag may show the same item twice, and a weapon has no count.</summary>
    private static Dictionary<string, int> Promised(SceneObject place) => place.GetComponentsBelow<TaskAwardItem>()
        .Where(cell => cell.SceneObject.IsActive).GroupBy(cell => cell.nameTxt!.text)
        .ToDictionary(same => same.Key, same => same.Sum(cell => int.TryParse(cell.num.text, out var count) ? count : 1));

    /// <summary>
    /// Keyed by shown name so that it can be matched with Promised. Diamonds are entered by hand
    /// because they are held by the hero and not listed in the bag.
    /// </summary>
    private static Dictionary<string, int> Belongings()
    {
        var owned =
            new Dictionary<string, int> { [QuillBoxFacade.I18N.GetText(GlobalConfig.DIAMOND_META_ID + "_Name")] = Current.Hero.diamond };
        foreach (var kind in Enum.GetValues<BagItemType>())
        foreach (var one in BagMgr.Instance.Listed(kind))
        {
            // Pieces count as 1, just as Promised counts a cell without a readable number.
            var isPiece = kind is BagItemType.Weapon or BagItemType.Equip;
            owned[StoryItem.Of(one.id, kind).Name] = isPiece ? 1 : BagMgr.Instance.GetOwnedCount(one.id);
        }
        return owned;
    }

    private static Dictionary<string, int> NewSince(Dictionary<string, int> before) => GainedSince(before, Belongings());
}
