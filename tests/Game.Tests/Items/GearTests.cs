using KeepTheLamp.LocalServer;
using KeepTheLamp.Tests.Modes.Fights;
using KeepTheLamp.Tests.Playthrough;
using static KeepTheLamp.Tests.Items.GearScreens;

namespace KeepTheLamp.Tests.Items;

public sealed class GearTests : LoggedInTest
{
    private static BagMgr Bag => BagMgr.Instance;

    private static string PromisedStrength => UIMgr.Instance.GetOpen<EquipControlUI>()!.attributeList.attrText[0].up.text;

    [Test]
    public void Chips_become_a_weapon_that_makes_him_stronger()
    {
        BagItemTipsUI(game);
        var before = Current.Hero.fightPower;
        game.Press("Buttons/MixBtn").WaitFor("GainItemsUI");
        UIMgr.Instance.CloseAllUI();

        game.Press("Bottom/Hero").Press("ContentPanel/Hand2").Press("Content/Weapon4/View").Press("EquipInfoUI/ContentPanel/WearBtn");
        Assert.That(game.Find<EquipAddView>("ContentPanel/Hand2").CurId, Is.EqualTo(Mop));

        game.Press("ContentPanel/Shoes").Press("Content/Equip3/View").Press("EquipInfoUI/ContentPanel/WearBtn");
        Assert.That(Current.Hero.fightPower, Is.GreaterThan(before));
        AssertBooksAgree();
    }

    [Test]
    public void A_list_can_be_scrolled_in_the_moment_in_which_it_gets_shorter()
    {
        game.WellOff().Press("Bottom/Bag");
        var view = UIMgr.Instance.GetOpen<BagUI>()!.listView;
        var last = view.CellCount() - 1;

        view.Show([]);
        Assert.That(() => view.CellAtIndex(null, last), Throws.Nothing);
        game.Step();
        Assert.That(view.CellCount(), Is.Zero);
    }

    [Test]
    public void The_dot_of_the_bag_goes_out_when_all_is_made()
    {
        game.WellOff();
        Assert.That(game.Find("Bottom/Bag").Find("RedDot")!.IsActive);

        foreach (var chip in Bag.Listed(BagItemType.Chip).Where(chip => chip.IsComposable).ToList())
        {
            ServerDataMgr.Instance.RpgMixEquipReq(chip.id);
            game.WaitForServer();
        }

        Assert.That(game.Find("Bottom/Bag").Find("RedDot")!.IsActive, Is.False);
    }

    [TestCase(MopChips, 0, ExpectedResult = true, TestName = "A mop is worth making for an empty hand")]
    [TestCase(MopChips, Knife, ExpectedResult = false, TestName = "But not in place of something as good")]
    [TestCase(TarBrushChips, Knife, ExpectedResult = true, TestName = "Something better always is")]
    public bool Worth_making(int chips, int inOtherHand)
    {
        game.WellOff();
        if (inOtherHand != 0) ServerDataMgr.Instance.RpgWearEquipReq(BagItemType.Weapon, inOtherHand, 0);
        game.WaitForServer();
        return Bag.IsWorthMaking(chips);
    }

    [TestCase(20, 2, 1, ExpectedResult = true, TestName = "Just enough gold and screws pay for a step")]
    [TestCase(19, 2, 1, ExpectedResult = false, TestName = "One gold too few does not")]
    [TestCase(20, 1, 1, ExpectedResult = false, TestName = "Nor one screw too few")]
    [TestCase(20, 2, 0, ExpectedResult = false, TestName = "No piece outgrows the hero")]
    public bool Strengthening(int gold, int screws, int heroLevel)
    {
        var screw = StrengthenConfig.Instance.GetWeaponIntensifyItem()[0];
        Bag.InitData(
            new() { WeaponList = { new Pb.BagEquip { Id = ChairLeg } }, ChipList = { new Pb.BagItem { Id = screw, Count = screws } } });
        (Current.Hero.coin, Current.Hero.level) = (gold, heroLevel);
        return StrengthenMgr.Instance.CheckEquipStrengAble(ChairLeg, BagItemType.Weapon);
    }

    [TestCase(0, 40, "gold")]
    [TestCase(3000, 0, "material")]
    public void Strengthening_names_what_is_missing(int gold, int screws, string missing)
    {
        game.WellOff();
        game.Server.The<Purse>().gold = gold;
        game.Server.The<StoryBag>().items[StrengthenConfig.Instance.GetWeaponIntensifyItem()[0]] = screws;
        game.Press("Bottom/Equipment").Press("ContentPanel/ActionBtn");

        Assert.That(UIRoot.Layer("DialogRoot/TipsUI").GetComponentsBelow<Tips>().Single().text.text, Does.Contain(missing));
    }

    [Test]
    public void Only_the_best_weapon_promises_more_strength()
    {
        EquipControlUI_with_a_spare_weapon(game);
        Assert.That(PromisedStrength, Is.Empty);

        game.Press($"Content/Weapon{Pistol}/View");
        Assert.That(PromisedStrength, Is.Not.Empty);
    }

    [Test]
    public void A_new_weapon_of_higher_quality_is_the_one_to_strengthen()
    {
        game.WellOff();
        ServerDataMgr.Instance.RpgWearEquipReq(BagItemType.Weapon, Pistol, 0);
        game.WaitForServer();
        Bag.UpdateWeapon(new BagWeapon(new Pb.BagEquip { Id = ChairLeg, Intensify = 9, Star = 2 }));
        Bag.UpdateWeapon(new BagWeapon(new Pb.BagEquip { Id = Pistol }));

        game.Press("Bottom/Equipment");

        Assert.That(UIMgr.Instance.GetOpen<EquipControlUI>()!.titleName.text, Is.EqualTo(StoryItem.Of(Pistol, BagItemType.Weapon).Name));
        Assert.That(PromisedStrength, Is.Not.Empty);
    }

    [Test]
    public void A_weapon_keeps_its_slot_when_the_one_before_it_is_taken_off()
    {
        game.WellOff().Press("Bottom/Hero").Press("ContentPanel/Hand2")
            .Press("Content/Weapon3/View").Press("EquipInfoUI/ContentPanel/WearBtn");

        game.Press("ContentPanel/Hand1").Press("Candidate/TakeOffBtn");

        var slots = UIMgr.Instance.GetOpen<HeroInfoUI>()!.weapons;
        Assert.That(slots.Select(slot => slot.CurId), Is.EqualTo(new[] { BagMgr.EmptySlot, Knife, BagMgr.EmptySlot }));
    }

    [TestCase("Bottom/Hero", "ContentPanel/Shoes")]
    [TestCase("Bottom/Bag", "Content/Chip30/View", "Buttons/SellBtn", "ContentPanel/MoreBtn")]
    [TestCase("Bottom/Equipment", "EquipControlUI/ContentPanel/ActionBtn")]
    public void A_tap_that_opens_nothing_is_heard_at_once(params string[] way)
    {
        game.WellOff();
        foreach (var button in way[..^1]) game.Press(button);
        game.Step(3);
        var sounds = SoundManger.instance.ClipCount;

        game.Find<Button>(way[^1]).Click();

        Assert.That(SoundManger.instance.ClipCount, Is.EqualTo(sounds + 1));
    }

    [Test]
    public void The_clothes_for_an_empty_slot_come_first_until_the_screen_is_closed()
    {
        game.WellOff().Press("Bottom/Hero");
        var usual = First();
        game.Press("ContentPanel/Shoes");
        Assert.That(First().Slot, Is.EqualTo(EquipType.Shoes).And.Not.EqualTo(usual.Slot));

        game.Press("HeroInfoUI/ContentPanel/CloseBtn").Press("Bottom/Hero");
        Assert.That(First(), Is.SameAs(usual));

        static BagEquipBase First() => Bag.GetEquipInfoById(UIMgr.Instance.GetOpen<HeroInfoUI>()!.listView.SceneObject
            .GetComponentsBelow<ItemView>().Where(cell => cell.IsActive)
            .MaxBy(cell => (cell.Transform.Position.Y, -cell.Transform.Position.X))!.Id)!;
    }

    [Test]
    public void The_dot_of_a_slot_follows_the_bag()
    {
        game.WellOff().Press("Bottom/Hero");
        var shoes = game.Find<EquipAddView>("ContentPanel/Shoes");
        Assert.That(shoes.redTip.IsActive);

        foreach (var id in Bag.Fitting(EquipType.Shoes).ToList()) Bag.RemoveItemByType(id, BagItemType.Equip);

        Assert.That(shoes.redTip.IsActive, Is.False);
    }

    [Test]
    public void The_equipment_room_scrolls_to_a_piece_that_was_picked_elsewhere()
    {
        game.WellOff();
        for (var id = ChairLeg; id <= 25; id++) Bag.UpdateWeapon(new BagWeapon(new Pb.BagEquip { Id = id }));
        var last = Bag.Listed(BagItemType.Weapon).Last();
        game.Press("Bottom/Equipment");

        DelegateMgr.Instance.changeEquipControlItem.Send(last.id, last.itemType, false, true);
        game.Step(0.5f);

        var cell = game.Find($"Content/Weapon{last.id}/View");
        Assert.That(Canvases.ObjectAt(TestGame.PlaceOf(cell))?.IsWithin(cell), Is.True);
        Assert.That(UIMgr.Instance.GetOpen<EquipControlUI>()!.titleName.text, Is.EqualTo(StoryItem.Of(last.id, last.itemType).Name));
    }

    [Test]
    public void Who_is_warned_of_low_strength_gets_stronger_by_the_same_button()
    {
        game.WellOff();
        UIMgr.Instance.Open<PreWarTipsUI>();
        game.Step(0.4f);
        game.Press("PreWarTipsUI/ContentPanel/ReadyBtn");

        Assert.That(UIMgr.Instance.GetOpen<EquipControlUI>()!.strengthenRedTip.IsActive);
    }

    [Test]
    public void The_clothes_open_on_what_can_be_improved()
    {
        game.WellOff();
        Bag.UpdateEquip(new BagEquip(new Pb.BagEquip { Id = WoollyHat, Intensify = 10, Star = 2 }));
        Assert.That(Bag.Listed(BagItemType.Equip).First().id, Is.EqualTo(WoollyHat));

        game.Press("Bottom/Equipment").Press("Tabs/Clothes");

        Assert.That(UIMgr.Instance.GetOpen<EquipControlUI>()!.titleName.text, Is.EqualTo(StoryItem.Of(Coat, BagItemType.Equip).Name));
    }

    [Test]
    public void A_double_click_on_sell_still_asks_how_many()
    {
        BagItemTipsUI(game);
        game.Tap("Buttons/SellBtn");
        game.Find<Button>("BagItemSellUI/ContentPanel/SellBtn").Click();
        game.WaitForServer().Step(0.5f);
        Assert.That(Bag.GetOwnedCount(MopChips), Is.EqualTo(40));

        game.Press("BagItemSellUI/ContentPanel/SellBtn");
        Assert.That(Bag.GetOwnedCount(MopChips), Is.EqualTo(39));
    }

    [Test]
    public void The_card_of_a_banger_names_the_damage_that_it_does_in_the_fight()
    {
        EquipItemInfoUI(game);
        var promised = UIMgr.Instance.GetOpen<EquipItemInfoUI>()!.damage.text;

        game.InFight(place: 0);
        HeroMgr.Instance.WeaponId = HeroMgr.Instance.GetWeaponList().Values.MaxBy(weapon => weapon.attack)!.id;
        Assert.That(promised, Is.EqualTo("Damage: up to " + StoryThrow.Damage(StoryThrow.Grenade, HeroMgr.Instance.HeroEntity)));
    }

    [Test]
    public void With_full_hands_he_can_still_read_what_a_thing_does()
    {
        game.WellOff().Press("Bottom/Hero").Press("ContentPanel/Pocket2");
        foreach (var id in Bag.Fitting(EquipType.Item).Take(4)) HeroMgr.Instance.UpdateItemList(id, 0);
        var other = Bag.Fitting(EquipType.Item).First(id => !HeroMgr.Instance.GetItemList().ContainsKey(id));
        game.Step(0.3f);

        game.Press($"Content/Item{other}/View");
        Assert.That(UIMgr.Instance.GetOpen<EquipItemInfoUI>()!.equipView.Id, Is.EqualTo(other));

        game.Press("EquipItemInfoUI/ContentPanel/WearBtn");
        Assert.That(HeroMgr.Instance.GetItemList().Keys, Has.No.Member(other));
    }

    [Test]
    public void Sold_food_is_not_eaten()
    {
        game.WellOff();
        ServerDataMgr.Instance.RpgSellItemReq(Sauce, 2);
        game.WaitForServer();

        Assert.That(
            (HeroMgr.Instance.Boosts.Count, ItemMgr.Instance.GetUsedItems().Count, Bag.GetOwnedCount(Sauce)), Is.EqualTo((0, 0, 1)));
    }

    [TestCase(ChairLeg, BagItemType.Weapon)]
    [TestCase(Coat, BagItemType.Equip)]
    public void A_step_costs_what_was_shown_and_a_second_press_before_the_answer_nothing(int id, BagItemType kind)
    {
        game.WellOff();
        var (gold, piece) = (Current.Hero.coin, Bag.GetPiece(id, kind)!);

        ServerDataMgr.Instance.RpgAddIntensifyEquipReq(id, kind);
        ServerDataMgr.Instance.RpgAddIntensifyEquipReq(id, kind);
        game.WaitForServer();

        Assert.That((Current.Hero.coin, Bag.GetPiece(id, kind)!.intensify), Is.EqualTo((gold - piece.NextStep.GoldCost, piece.intensify + 1)));
    }

    [Test]
    public void Pressing_on_takes_one_piece_apart_for_what_was_promised()
    {
        EquipControlUI_taking_apart(game);
        var (pieces, gold) = (Bag.Listed(BagItemType.Equip).Count(), Current.Hero.coin);
        var promised = int.Parse(game.Find<EquipCosts>("ContentPanel/Costs").amounts.Last(amount => amount.IsActive).text);

        game.Tap("ContentPanel/ActionBtn");
        game.WaitForServer().Step(0.4f);
        Assert.That(Bag.Listed(BagItemType.Equip).Count(), Is.EqualTo(pieces), "He is asked first.");
        for (var presses = 0; presses < 2; presses++)
        {
            game.Press(Key.Enter);
            game.WaitForServer();
        }

        Assert.That((Bag.Listed(BagItemType.Equip).Count(), Current.Hero.coin), Is.EqualTo((pieces - 1, gold + promised)));
    }

    [Test]
    public void A_page_without_anything_has_no_button_for_the_piece_before()
    {
        EquipControlUI_nothing_to_take_apart(game);
        Assert.That(SceneObject.FindActive("EquipControlUI/ContentPanel/ActionBtn"), Is.Null);

        game.Press("Tabs/Weapons");
        Assert.That(game.Find("EquipControlUI/ContentPanel/ActionBtn").IsActive);
    }

    [Test]
    public void A_weapon_in_anothers_place_is_still_there_after_the_next_login([Values] bool isTakenOffFirst)
    {
        game.WellOff();
        var worn = game.Server.The<KeepTheLamp.LocalServer.Outfit>().weapons;
        ServerDataMgr.Instance.RpgWearEquipReq(BagItemType.Weapon, Knife, 0);
        game.WaitForServer();
        if (isTakenOffFirst) ServerDataMgr.Instance.RpgWearEquipReq(BagItemType.Weapon, 0, ChairLeg);
        game.WaitForServer();
        ServerDataMgr.Instance.RpgWearEquipReq(BagItemType.Weapon, Pistol, isTakenOffFirst ? 0 : ChairLeg);
        game.WaitForServer();

        Assert.That(worn, Is.EqualTo([Pistol, Knife]));
        Assert.That(HeroMgr.Instance.GetWeaponList().Keys, Is.EqualTo(worn));
    }

    [Test]
    public void Parts_of_several_kinds_make_a_star_together()
    {
        var items = game.WellOff().Server.The<StoryBag>().items;
        (items[KnifeChips], items[ChairLegChips]) = (4, 7);
        ServerDataMgr.Instance.RefreshBag();
        game.WaitForServer().Press("Bottom/Equipment").Press($"Content/Weapon{Knife}/View").Press("EquipControlUI/ContentPanel/StarBtn")
            .Press("EquipStarUpUI/ContentPanel/StarBtn").WaitFor(nameof(EquipStarUpSuccessUI));

        Assert.That((Bag.GetWeaponInfoById(Knife)!.star, Bag.GetOwnedCount(KnifeChips), Bag.GetOwnedCount(ChairLegChips)), Is.EqualTo((1, 0, 1)));
        AssertBooksAgree();
    }

    [TestCase(0, ExpectedResult = 0, TestName = "Parts of a mop for an empty hand are not taken for a star")]
    [TestCase(Knife, ExpectedResult = 10, TestName = "But with both hands full they are")]
    public int Parts_of_a_new_weapon(int inOtherHand)
    {
        game.WellOff().Server.The<StoryBag>().items[ChairLegChips] = 0;
        if (inOtherHand != 0) ServerDataMgr.Instance.RpgWearEquipReq(BagItemType.Weapon, inOtherHand, 0);
        ServerDataMgr.Instance.RefreshBag();
        game.WaitForServer().Press("Bottom/Equipment").Press($"Content/Weapon{ChairLeg}/View");
        var hasDot = UIMgr.Instance.GetOpen<EquipControlUI>()!.starRedTip.IsActive;
        game.Press("EquipControlUI/ContentPanel/StarBtn");

        var chosen = UIMgr.Instance.GetOpen<EquipStarUpUI>()!.listView.UseCount;
        Assert.That(hasDot, Is.EqualTo(chosen > 0));
        return chosen;
    }

    [TestCase(4)]
    [TestCase(0)]
    public void Parts_of_other_kinds_are_not_chosen_for_less_than_a_star(int own)
    {
        var items = game.WellOff().Server.The<StoryBag>().items;
        (items[ChairLegChips], items[MopChips]) = (own, 3);
        ServerDataMgr.Instance.RefreshBag();
        game.WaitForServer().Press("Bottom/Equipment").Press("EquipControlUI/ContentPanel/StarBtn");

        var chosen = UIMgr.Instance.GetOpen<EquipStarUpUI>()!.listView.Chosen;
        Assert.That(chosen.ToDictionary(chip => chip.Id, chip => chip.Count),
            Is.EqualTo(own == 0 ? new Dictionary<int, int>() : new() { [ChairLegChips] = own }));
    }

    [Test]
    public void Nobody_has_to_watch_how_a_star_is_added()
    {
        EquipStarUpUI(game);
        game.Press("EquipStarUpUI/ContentPanel/StarBtn");
        game.Press(Key.Escape);
        game.Step(0.1f);

        Assert.That(UIMgr.Instance.CheckUIIsOpen(nameof(EquipStarUpSuccessUI)));
    }

    [Test]
    public void The_bot_takes_apart_all_that_he_does_not_wear()
    {
        new Bot(game.WellOff()).TakeSparesApart();

        Assert.That(Outfitting.Spare, Is.Empty);
        AssertBooksAgree();
    }

    [Test]
    public void What_is_worth_nothing_is_not_bought()
    {
        game.WellOff();
        foreach (var (id, price) in ItemConfig.Instance.items.Select(item => (item.ID, item.price)))
        {
            var tips = UIMgr.Instance.Open<BagItemTipsUI>();
            tips.SetItemId(id, BagItemType.Item);
            Assert.That(tips.sellBtn.IsActiveSelf, Is.EqualTo(price > 0 && id != Sauce), $"{id}");
        }
    }

    [Test]
    public void An_answer_that_finds_its_screen_closed_is_still_booked()
    {
        EquipStarUpUI(game);
        game.Find<Button>("EquipStarUpUI/ContentPanel/StarBtn").Click();
        UIMgr.Instance.CloseAllUI();
        game.WaitForServer();

        Assert.That(Bag.GetWeaponInfoById(ChairLeg)!.star, Is.EqualTo(1));
        AssertBooksAgree();
    }

    [Test]
    public void Whatever_is_tapped_the_game_and_the_server_agree([Values("Bag", "Hero", "Equipment")] string door, [Values(1, 2)] int seed)
    {
        game.WellOff();
        var (dice, before) = (new Random(seed), Books());
        for (var tap = 0; tap < 150; tap++)
        {
            if (UIMgr.Instance.GetOpenUICount() == 0) game.Press("Bottom/" + door);
            if (UIMgr.Instance.CheckUIIsOpen(nameof(ActivityListUI))) UIMgr.Instance.CloseUI(nameof(ActivityListUI));
            if (UIMgr.Instance.CheckUIIsOpen(nameof(TipsUI))) game.Press(Key.Enter);

            var inReach = UIMgr.Instance.UIRoot.GetComponentsBelow<Button>()
                .Where(button => button.IsActive)
                .Where(button => Canvases.ObjectAt(TestGame.PlaceOf(button.SceneObject))?.IsWithin(button.SceneObject) == true).ToList();
            if (inReach.Count > 0) game.Tap(inReach[dice.Next(inReach.Count)].SceneObject);
            else game.Step(0.5f);
            if (dice.Next(3) == 0) game.WaitForServer().Step(0.1f);
        }
        game.WaitForServer();

        Assert.That(Books(), Is.Not.EqualTo(before), "the taps have done something");
        AssertBooksAgree();
    }

    private void AssertBooksAgree() => Assert.That(
        Describe(
            Bag.Listed(BagItemType.Item).Concat(Bag.Listed(BagItemType.Chip)).Select(one => (one.id, Bag.GetOwnedCount(one.id))),
            type => Bag.Listed(type).Select(one => (one.id, one.Piece!.intensify, one.Piece.star, one.Piece.starExp)),
            BagMgr.WornIds, Current.Hero.coin, Current.Hero.fightPower),
        Is.EqualTo(Books()));

    private string Books()
    {
        var (bag, outfit) = (game.Server.The<StoryBag>(), game.Server.The<KeepTheLamp.LocalServer.Outfit>());
        return Describe(
            bag.items.Select(item => (item.Key, item.Value)),
            type => (type == BagItemType.Weapon ? bag.weapons : bag.clothes)
                .Select(one => (one.Key, one.Value.level, one.Value.stars, one.Value.partsForNextStar)),
            type => type switch { BagItemType.Weapon => outfit.weapons, BagItemType.Equip => outfit.clothes, _ => outfit.items },
            game.Server.The<Purse>().gold, outfit.FightPower);
    }

    private static string Describe(
        IEnumerable<(int, int)> items, Func<BagItemType, IEnumerable<(int, int, int, int)>> pieces,
        Func<BagItemType, IEnumerable<int>> worn,
        int gold, int power)
    {
        BagItemType[] kinds = [BagItemType.Weapon, BagItemType.Equip, BagItemType.Item];
        return $"items {Line(items)}\nweapons {Line(pieces(kinds[0]))}\nclothes {Line(pieces(kinds[1]))}\n"
            + $"worn {string.Join(" | ", kinds.Select(kind => Line(worn(kind))))}\ngold {gold}, strength {power}";

        static string Line<T>(IEnumerable<T> all) => string.Join(" ", all.Order());
    }
}
