/*
 * Checks trading with people, from the rule that weighs a bargain to the dialog in which goods are
 * tapped onto the scales. Open creates a trader and shows the dialog; Move, Cells and Cell work on
 * its grids by name, which are Bag, Goods, Offered and Asked. Pieces turns any list of items into
 * sorted text, so that the stock before and after a trade can be compared piece by piece. The bag
 * itself changes only when a deal is struck; until then the dialog's lists hold what was moved.
 */
using KeepTheLamp.Tests.Actors.People;
using static KeepTheLamp.Bargain;

namespace KeepTheLamp.Tests.Items;

public sealed class TradeTests : LoggedInTest
{
    /// <summary>
    /// Looked up at each use, so it belongs to the dialog that is open now and needs one to be
    /// open.
    /// </summary>
    private TradeDialogDTO Trade => game.Find<TradeNPCDialog>("TradeNPCDialog").Trade;

    [ScreenState]
    public static void TradeNPCDialog(LoggedInGame game) => Open(Packed(game), ActorIds.Downstairs);

    [ScreenState]
    public static void TradeNPCDialog_too_little(LoggedInGame game)
    {
        Open(Packed(game), ActorIds.CaptainParking);
        Move(game, "Goods", Goods.PistolRounds, 12);
        Move(game, "Bag", Goods.Planks, 2);
        game.Step(1);
    }

    [ScreenState]
    public static void TradeNPCDialog_generous(LoggedInGame game)
    {
        Open(Packed(game), ActorIds.PostmasterStamp, relationship: 12);
        Move(game, "Goods", Goods.Twine, 2);
        Move(game, "Bag", Goods.Bat, 1);
        Move(game, "Bag", Goods.Planks, 3);
        game.Step(1);
    }

    private static LoggedInGame Packed(LoggedInGame game) => game.NewRun().OnDay(3, 10)
        .Carrying(Goods.Planks, 14).Carrying(Goods.Nails, 25).Carrying(Goods.Bat, 2).Carrying(Goods.Axe)
        .Carrying(Goods.Tin, 3).Carrying(Goods.Cardigan).EnterEmptyRoom();

    /// <summary>
    /// The relationship is set before the list of goods is made, so the trader has it from the
    /// start.
    /// </summary>
    private static NPCActorVo Trader(string id, int relationship = 0)
    {
        var npc = new NPCActorVo { npcMetaID = id, relationship = relationship };
        npc.InitNpcTradeList();
        return npc;
    }

    private static NPCActorVo Open(LoggedInGame game, string id, int relationship = 0)
    {
        var npc = Trader(id, relationship);
        QBDialogManger.Instance.Open<TradeNPCDialog>(dialog => dialog.OnShow(npc));
        // Gives the dialog time to open before anything in it is tapped.
        game.Step(0.4f);
        return npc;
    }

    private static List<TradeItemCellRender> Cells(LoggedInGame game, string grid) =>
        [.. game.Find("TradeNPCDialog/" + grid).GetComponentsBelow<TradeItemCellRender>().Where(cell => !cell.isEmpty)];

    private static SceneObject Cell(LoggedInGame game, string grid, string item) =>
        Cells(game, grid).First(cell => cell.vo!.metaID == item).SceneObject;

    /// <summary>
    /// Each tap moves one piece. The cell is looked up again every time, because a tap may shift or
    /// empty the cells.
    /// </summary>
    private static void Move(LoggedInGame game, string grid, string item, int times)
    {
        for (var i = 0; i < times; i++) game.Tap(Cell(game, grid, item));
    }

    /// <summary>Every single item with all its values, so that a lost or changed one shows.</summary>
    private static List<string> Pieces(IEnumerable<(ItemVo Item, int Count)> entries) => [.. entries
        .SelectMany(entry => Enumerable.Repeat($"{entry.Item.metaID}/{entry.Item.durability}/{entry.Item.reformLv}", entry.Count)).Order()];

    /// <summary>
    /// The two overloads bring bag items and entries on the scales into one form for Pieces. A
    /// stack of 3 becomes three equal texts, so splitting or joining stacks makes no difference.
    /// </summary>
    private static IEnumerable<(ItemVo, int)> All(IEnumerable<ItemVo> items) => items.Select(item => (item, item.num));

    private static IEnumerable<(ItemVo, int)> All(IEnumerable<TradeItemData> items) => items.Select(item => (item.Source, item.num));

    /// <summary>
    /// An offer is fair from the price asked up to a tenth above it: for 100 that is 100 to 110. If
    /// nothing is asked, any offer is generous, and with both sides empty the trader waits.
    /// </summary>
    [TestCase(0, 0, ExpectedResult = Verdict.Waiting)]
    [TestCase(100, 99, ExpectedResult = Verdict.TooLittle)]
    [TestCase(100, 100, ExpectedResult = Verdict.Fair)]
    [TestCase(100, 110, ExpectedResult = Verdict.Fair)]
    [TestCase(100, 111, ExpectedResult = Verdict.Generous)]
    [TestCase(0, 1, ExpectedResult = Verdict.Generous)]
    public Verdict The_mood_follows_the_scales(int asked, int offered) => new Bargain(asked, offered).Mood;

    /// <summary>
    /// The value of 9 is multiplied by the ratio and by the share of durability left, then rounded
    /// up: 9 x 0.5 = 4.5 gives 5, and 9 x 1.5 x 0.1 = 1.35 gives 2. A ratio of 0 counts as 1, so
    /// the first case stays at 9.
    /// </summary>
    [TestCase(0f, 1f, ExpectedResult = 9)]
    [TestCase(0.5f, 1f, ExpectedResult = 5)]
    [TestCase(1f, 0.5f, ExpectedResult = 5)]
    [TestCase(1.5f, 0.1f, ExpectedResult = 2)]
    public int A_weapon_counts_by_its_wear_and_by_who_looks_at_it(float ratio, float left)
    {
        var row = new MetaItem { type = MetaItem.ITEM_TYPE.WEAPON, tradeValue = 9, durability = 100 };
        var weapon = new ItemVo { meta = row, durability = (int)(100 * left) };
        return Weigh(new MetaNpcInfo { ratio = ratio }, [], [new TradeItemData(weapon, 1)]).Offered;
    }

    [Test]
    public void Over_many_trades_nothing_appears_and_nothing_vanishes()
    {
        game.NewRun().EnterEmptyRoom();
        var deals = 0;
        // The index of the trader is the seed, so each trader meets the same bag and the same taps
        // in every run.
        foreach (var (seed, row) in MetaNpcConfig.instance.npcList.Index())
        {
            var chance = new Random(seed);
            PackOddThings(chance);
            var npc = Open(game, row.npcMetaID);
            for (var round = 0; round < 24; round++) deals += Haggle(npc, chance) ? 1 : 0;
            game.Tap("TradeNPCDialog/CloseBtn");
            game.Step(0.4f);
        }
        // Without enough deals the rounds would mostly show that refused trades change nothing.
        Assert.That(deals, Is.GreaterThan(100), "Too few deals were struck to tell");
    }

    /// <summary>Fills the bag with weapons that differ only slightly, and with rounds of which some were found at the airport.</summary>
    private static void PackOddThings(Random chance)
    {
        Current.Player.bagList.Clear();
        foreach (var id in new[] { Goods.Planks, Goods.Nails, Goods.PistolRounds, Goods.Cardigan })
            Current.Player.AddItemVoNumInBag(id, chance.Next(1, id == Goods.Cardigan ? 3 : 20), ItemVo.GetNewOne(id, 0).durability, 0,
                ItemVo.FromCity);
        // The same rounds with the same durability but another origin, so the bag holds two sorts
        // that look alike.
        Current.Player.AddItemVoNumInBag(Goods.PistolRounds, 5, ItemVo.GetNewOne(Goods.PistolRounds, 0).durability, 0, ItemVo.FromAirport);
        // Durability is 20 or 21 and the level 0 or 1, which makes four kinds of axe. If a trade
        // confused two of them, Pieces would show it.
        for (var i = 0; i < 6; i++)
            Current.Player.AddItemVoNumInBag(Goods.Axe, 1, durability: chance.Next(20, 22), reformLv: chance.Next(2), ItemVo.FromCity);
    }

    /// <summary>
    /// Plays one round: a few random taps, then Enter. It checks the stock before and after and
    /// returns whether a deal was struck.
    /// </summary>
    private bool Haggle(NPCActorVo npc, Random chance)
    {
        // Repeated names make a grid more likely. Three of seven draws take from the bag and two
        // from the goods, while one each puts something back.
        string[] grids = ["Bag", "Bag", "Bag", "Goods", "Goods", "Offered", "Asked"];
        // Noted before the taps. What an earlier round left on the scales is still part of the bag
        // and of the trader's goods.
        var (bag, goods, friendship) = (Pieces(All(Current.Player.bagList)), Pieces(All(npc.tradeItemList)), npc.relationship);
        for (var taps = chance.Next(1, 6); taps > 0; taps--)
        {
            var cells = Cells(game, grids[chance.Next(grids.Length)]).Take(6).ToList();
            if (cells.Count > 0) game.Tap(cells[chance.Next(cells.Count)].SceneObject);
        }
        // Whatever was moved, the dialog's bag and scales together must still hold exactly what
        // the player owns.
        Assert.That(Pieces(All(Trade.playerBagItemList.Concat(Trade.playerInTradeItemList))), Is.EqualTo(bag));
        Assert.That(Pieces(All(Trade.npcBagItemList.Concat(Trade.npcInTradeItemList))), Is.EqualTo(goods));

        // Read before Enter, because a deal clears what it was worked out from.
        var bargain = Trade.Bargain;
        if (bargain.IsDeal)
        {
            bag = Pieces(All(Trade.playerBagItemList.Concat(Trade.npcInTradeItemList)));
            // What the player gives is not added to the trader's goods; the trader only loses what
            // was sold.
            goods = Pieces(All(Trade.npcBagItemList));
            // The surplus becomes friendship: 12 offered for 10 asked adds 2. Without a deal all
            // three values stay as noted, and Enter must change nothing.
            friendship += bargain.Offered - bargain.Asked;
        }
        game.Press(Key.Enter);
        Assert.That(Pieces(All(Current.Player.bagList)), Is.EqualTo(bag));
        Assert.That(Pieces(All(npc.tradeItemList)), Is.EqualTo(goods));
        Assert.That(npc.relationship, Is.EqualTo(friendship));
        return bargain.IsDeal;
    }

    [Test]
    public void The_stack_that_is_tapped_first_is_the_one_that_shrinks()
    {
        var full = MetaItemConfig.instance.GetMetaItemByID(Goods.Planks)!.stack;
        Open(game.NewRun().Carrying(Goods.Planks, full + 3).EnterEmptyRoom(), ActorIds.CaptainParking);
        Move(game, "Bag", Goods.Planks, 1);

        // The stack of 3 comes first and is the one tapped, so it drops to 2. Taking the plank
        // from the full stack would give 3 and one less than full.
        Assert.That(Cells(game, "Bag").Select(cell => cell.num), Is.EqualTo(new[] { 2, full }));
    }

    [Test]
    public void A_gift_opens_the_better_shelf()
    {
        Open(Packed(game), ActorIds.CaptainParking, relationship: 9);
        Move(game, "Goods", Goods.Pistol, 1);
        // At a relationship of 9 the pistol is on view but can not be taken.
        Assert.That(Trade.npcInTradeItemList, Is.Empty);
        // False sorts before true, so the hidden cells must all come after the open ones.
        Assert.That(Cells(game, "Goods").Select(cell => cell.IsHidden), Is.Ordered);

        // A bat for nothing is a generous deal. Its value is added to the relationship, and that
        // is enough for the pistol.
        Move(game, "Bag", Goods.Bat, 1);
        game.Tap("TradeNPCDialog/TradeBtn");
        Move(game, "Goods", Goods.Pistol, 1);
        Assert.That(Trade.npcInTradeItemList.Single().Source.metaID, Is.EqualTo(Goods.Pistol));
    }

    [Test]
    public void What_the_server_would_give_back_is_not_for_sale()
    {
        game.NewRun().Carrying(Goods.Bat).EnterEmptyRoom();
        // Adds one item with an onlyID and one prestige item. Neither may appear in the dialog, so
        // the plain bat is the only cell left.
        Current.Player.AddItemByOnlyID(onlyID: 1, PrestigeItemMgr.Instance.SpecialItemsID[0], count: 1, reformLv: 0);
        Current.Player.AddPrestigeItem(MetaItemConfig.instance.itemList.First(item => item.isPrestige).ID, 1, 0);
        Open(game, ActorIds.CaptainParking);

        Assert.That(Cells(game, "Bag").Select(cell => cell.vo!.metaID), Is.EqualTo(new[] { Goods.Bat }));
    }

    [Test]
    public void A_finger_that_stays_moves_the_whole_stack_and_no_other()
    {
        Open(Packed(game), ActorIds.CaptainParking);
        var cell = Cell(game, "Bag", Goods.Tin);
        game.Press(cell);
        // Long enough for the whole stack to move. The finger stays on the place after the cell is
        // empty, and what moves up there must not follow.
        game.Step(2);
        game.Release(TestGame.PlaceOf(cell));

        Assert.That(Trade.playerInTradeItemList.Select(item => (item.Source.metaID, item.num)), Is.EqualTo(new[] { (Goods.Tin, 3) }));
    }

    [Test]
    public void Nothing_is_bought_with_what_is_no_longer_there()
    {
        var npc = Open(Packed(game), ActorIds.CaptainParking);
        Move(game, "Bag", Goods.Axe, 1);
        Move(game, "Goods", Goods.PistolRounds, 1);
        // Takes the axe out of the bag behind the dialog's back, while it still lies on the
        // scales.
        Current.Player.SubItemVoNumInBag(Trade.playerInTradeItemList[0].Source, 1);
        game.Tap("TradeNPCDialog/TradeBtn");

        // Neither the rounds nor any friendship may be gained, so the trade must look at the real
        // bag again before it goes through.
        Assert.That((Current.Player.GetOwnItemNumByMetaId(Goods.PistolRounds), npc.relationship), Is.EqualTo((0, 0)));
    }

    [Test]
    public void A_visitor_trades_by_keys_and_remembers_it_after_a_restart()
    {
        var npc = NpcVisitTests.WalkUpTo(game.NewRun().Carrying(Goods.Axe), NpcVisitTests.StrangersHouse);
        game.Press(Key.T);
        game.Step(0.4f);
        Move(game, "Bag", Goods.Axe, 1);
        game.Tap(Cells(game, "Goods")[0].SceneObject);
        game.Press(Key.Enter);
        game.Press(Key.Escape);
        var before = (NPCActorVo)npc.vo!;
        // The axe was worth more than the first good on the shelf. A relationship above 0 shows
        // that the trade took place, so there is something to remember.
        Assert.That(before.relationship, Is.Positive);

        // The map is built anew when the game continues, so the house is found again by its index
        // and not by the old object.
        var house = Current.Map.allBuildingVoList.IndexOf(Current.Building!);
        game.CloseAndContinue().Enter(Current.Map.allBuildingVoList[house]).Step(0.2f);
        var after = (NPCActorVo)SceneObject.FindAll<NPCObjectHolder>().Single().vo!;
        Assert.That((after.npcMetaID, after.relationship), Is.EqualTo((before.npcMetaID, before.relationship)));
        Assert.That(Pieces(All(after.tradeItemList)), Is.EqualTo(Pieces(All(before.tradeItemList))));
        // Entering the house again must bring back the same visitor and not use up a second one.
        Assert.That(Current.Run.alreadyUsedNpcIDList, Has.Count.EqualTo(1));
    }
}
