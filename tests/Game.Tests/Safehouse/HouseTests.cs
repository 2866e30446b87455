using KeepTheLamp.LocalServer;
using KeepTheLamp.Tests.Net;
using KeepTheLamp.Tests.Playthrough;
using KeepTheLamp.Tests.Progression;
using static KeepTheLamp.Tests.Playthrough.Sight;
using static KeepTheLamp.Tests.Safehouse.HouseScreens;

namespace KeepTheLamp.Tests.Safehouse;

public sealed class HouseTests : LoggedInTest
{
    private static int Level => PrestigeItemMgr.Instance.HouseLevel;

    private static string Standing => All<SceneSafeHouseRoom>().Single().SceneObject.Name;

    [TestCase(2, 1)]
    [TestCase(3, 2)]
    [TestCase(5, 2)]
    [TestCase(6, 3)]
    [TestCase(9, 4)]
    public void The_price_that_is_shown_is_taken_and_the_new_house_stands(int level, int house)
    {
        var bot = ReadyFor(level);
        var usualView = Camera.Main!.size;
        bot.ReadPlan();
        var shown = TopWindow!.GetComponent<HouseBuildUI>()!.price.Materials
            .Where(cell => cell.IsActive).Select(cell => cell.label.text).ToList();

        Assert.That(bot.UpgradeHouse());

        foreach (var (cost, label) in PriceOf(level).Zip(shown)) Assert.That(label, Does.Match($@"\b{2 * cost.count}\b.*/{cost.count}\b"));
        AssertOwns(level, times: 1);
        Assert.That((Level, Standing, Camera.Main.size), Is.EqualTo((level, $"Safehouse_{house}", usualView)));
        Assert.That(DFServerDataMgr.Instance.GetWeaponId(1), Is.EqualTo(level == 3 ? CannonIds.Hailstorm : ""), "the present");
        foreach (var stairs in All<SceneLift>()) bot.WalkTo(stairs);
    }

    [Test]
    public void Without_the_last_plank_nothing_is_built()
    {
        game.NewRun().LivingAtLevel(1).AbleToPay(PriceOf(2)).EnterSafeHouse();
        PlayerVoHanlder.SubOwnItem(PriceOf(2)[0].id, 1);

        Assert.That(new Bot(game).UpgradeHouse(), Is.False);
    }

    [Test]
    public void A_refusal_takes_nothing()
    {
        var bot = ReadyFor(4);
        game.Server.The<House>().parts[1].isBroken = true;

        Assert.That(bot.UpgradeHouse(), Is.False);
        AssertOwns(4, times: 2);
    }

    [Test]
    public void Asking_twice_builds_and_pays_once()
    {
        game.NewRun().LivingAtLevel(3).AbleToPay(PriceOf(4), times: 2);
        for (var asked = 0; asked < 2; asked++)
            PrestigeItemMgr.Instance.WorkShopUpgradeReq(GameConst.SaveHouseName, isBreakOrFix: false, brokeState: 0);
        game.WaitForServer();

        Assert.That(Level, Is.EqualTo(4));
        AssertOwns(4, times: 1);
    }

    [Test]
    public void An_answer_that_breaks_off_costs_the_price_and_brings_the_cannon()
    {
        game.NewRun().LivingAtLevel(2).AbleToPay(PriceOf(3), times: 2);
        var server = new MadeUpServer();
        Web.ConnectTo(server);
        PrestigeItemMgr.Instance.WorkShopUpgradeReq(GameConst.SaveHouseName, isBreakOrFix: false, brokeState: 0);
        game.Server.The<House>().parts[PrestigeItemMgr.HouseCode].level = 3;
        Web.ConnectTo(game.Server);
        server.Answer(0, 0, 0x41, 0x04, 8, 0, 0, 0);
        game.WaitForServer();

        Assert.That((Level, DFServerDataMgr.Instance.GetWeaponLv(1)), Is.EqualTo((3, 1)));
        AssertOwns(3, times: 1);
    }

    [Test]
    public void A_crash_while_the_builders_are_at_work_loses_nothing()
    {
        var bot = ReadyFor(6);
        bot.ReadPlan();
        bot.Press(Key.Enter);
        game.RestartAfterCrash();
        game.CloseAndContinue().EnterSafeHouse();

        Assert.That((Level, Standing), Is.EqualTo((6, "Safehouse_3")));
        AssertOwns(6, times: 1);
    }

    [TestCase(true, TestName = "Nobody works at home with a boss in the house")]
    [TestCase(false, TestName = "Nobody works at home with a boss at the door")]
    public void Work_waits(bool isInside)
    {
        // No house has this level, so none keeps bosses out.
        GameVariable.RealSafeHouseLv = 99;
        game.NewRun().WithRadioSilence().LivingAtLevel(1).AbleToPay(PriceOf(2)).EnterSafeHouse();
        var hero = Tools.Instance.GetPlayer()!;
        if (isInside) Actors.CorridorTest.Put(ActorIds.Dustman, hero.Position.X + 9, hero.Position.Y);
        else WorldMap.OnTheMap.PutBoss(ActorIds.Dustman, Map.player.Tile);

        foreach (var fitting in All<HouseFitting>().Where(one => one is HouseUpgradeStuff or SafeHouseFurniture))
            fitting.Interactive(hero.SceneObject);
        All<SafeHouseGarden>()[0].Interactive(hero.SceneObject);
        All<DefendEntryStuff>()[0].Interactive(hero.SceneObject);

        Assert.That(All<QBDialogBasic>().Where(dialog => dialog is not GameTalkDialog).Select(dialog => dialog.SceneObject.Name),
            Is.EqualTo(new[] { DialogConfig.SafeHouseStorageDialog }), "Only the storage box opens");
        Assert.That(All<BaseUI>(), Is.Empty);
    }

    [Test]
    public void What_lies_in_the_house_lies_there_once_when_it_has_grown()
    {
        var bot = ReadyFor(2);
        var place = Tools.Instance.GetPlayer()!.Position;
        ActiveSceneMissionItem.Drop(GlobalConfig.FINAL_MISSION_IDS[0], place + new Vector2(2, 0));
        var zombie = Actors.CorridorTest.Put(ActorIds.Neighbour, place.X + 4, place.Y);
        zombie.DiedBodyChestPrefab!.Copy(localPosition: zombie.Transform.Position).GetComponent<SceneZombieDiedChest>()!.FirstTimeCreate();
        zombie.SceneObject.Destroy();

        Assert.That(bot.UpgradeHouse());

        Assert.That((All<ActiveSceneMissionItem>().Count, All<SceneZombieDiedChest>().Count), Is.EqualTo((1, 1)));
    }

    [TestCase(1, 0, TestName = "No plan stands there before the workshops are repaired")]
    [TestCase(3, 1, TestName = "No plan stands there while the workshops lag behind")]
    [TestCase(10, 4, TestName = "No plan stands in the finished house")]
    public void No_plan(int level, int workshops)
    {
        game.NewRun().LivingAtLevel(level, workshops).EnterSafeHouse();

        Assert.That(All<HouseUpgradeStuff>(), Is.Empty);
    }

    [Test]
    public void The_whole_house_moves_with_the_lamp()
    {
        game.NewRun().LivingAtLevel(9).EnterBuilding(SceneGeneratorFacade.SafeHouse);
        Assert.That((Standing, All<SafeHouseFurniture>().Count, Map.CurrentEnterBuildVo!.tileXNum), Is.EqualTo(("Safehouse_1", 0, 3)));

        var bot = new Bot(game);
        bot.MoveIn();
        bot.Use(All<SafeHouseFurniture>().Single(piece => piece.type == SafeHouseFurniture.TYPE.STORAGE),
            until: () => IsOpen(DialogConfig.SafeHouseStorageDialog));

        Assert.That((Standing, All<OldManStuff>().Count), Is.EqualTo(("Safehouse_4", 1)));
        Assert.That(Map.allBuildingVoList.Where(building => building.isSetAsSafeHouse), Is.EqualTo(new[] { Map.CurrentEnterBuildVo }));
    }

    [Test]
    public void Once_the_city_is_won_Wick_waits_in_any_house([Values(1, 3, 6, 9)] int level)
    {
        game.NewRun().LivingAtLevel(level);
        GameVariable.FinishGame = true;
        game.EnterSafeHouse();

        new Bot(game).Use(All<OldManStuff>().Single(), until: () => IsOpen(nameof(RoundTalkUI)));

        // The player is about to leave the city and needs the workshops no more, but still packs from the storage box.
        Assert.That(All<SafeHouseFurniture>().Select(piece => piece.type), Is.EqualTo(new[] { SafeHouseFurniture.TYPE.STORAGE }));
    }

    [Test]
    public void From_the_second_city_on_Wick_shows_the_flare_that_the_radio_spoke_of()
    {
        const string radioCall = "Dialogue041", invitation = "Dialogue042";
        game.NewRun().LivingAtLevel(9);
        RoundMgr.Instance.CurRoundInfo.roundId = 2;
        game.OnDay(Run.GetCallBossItemCraftDay() + 1).EnterSafeHouse();
        Run.TryToAddHistory(radioCall, TalkHistoryVo.TYPE_DIALOGUE);

        new Bot(game).Use(All<OldManStuff>().Single(), until: () => Run.IsHaveTalkHistory(invitation));

        Assert.That(IsOpen(nameof(GameTalkDialog)));
    }

    [Test]
    public void A_crate_lays_out_one_heap_of_each_kind_that_the_cannons_need()
    {
        game.NewRun().LivingAtLevel(6);
        var (first, second) = (DefendConfig.Instance.ammunition[0], DefendConfig.Instance.ammunition[1]);
        DFServerDataMgr.Instance.SetAllCannonData(new Pb.RpgBatteryResponse
        {
            Info =
            {
                new[] { first, first, second }.Select((cannon, at) => new Pb.BatteryInfo { Id = at + 1, Weaponid = cannon.ID, Lv = 1 }),
            },
        });
        GlobalConfig.GameMode = GlobalConfig.MODE_DEFENCE;

        var crate = Resources.Load<ObjectTemplate>("Prefab/Rooms/Safehouse/Parts/Crate")!.Copy();

        Assert.That(crate.GetComponentsBelow<DefendRepairStuff>().Select(heap => (heap.metaID, heap.Transform.LocalPosition.X)),
            Is.EqualTo(new[] { (first.Bullet, 1.5f), (second.Bullet, -1.5f) }));
    }

    private static void AssertOwns(int priceOfLevel, int times) => Assert.That(
        PriceOf(priceOfLevel).Select(cost => Survivor.GetOwnItemNumByMetaId(cost.id)),
        Is.EqualTo(PriceOf(priceOfLevel).Select(cost => times * cost.count)));

    /// <summary>A player at home, one house level below, with twice the price of the next level.</summary>
    private Bot ReadyFor(int level) => new(game.NewRun().LivingAtLevel(level - 1).AbleToPay(PriceOf(level), times: 2).EnterSafeHouse());
}
