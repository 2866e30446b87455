using KeepTheLamp.Tests.Progression;

namespace KeepTheLamp.Tests.Actors.People;

public sealed class NpcVisitTests : LoggedInTest
{
    /// <summary>The kind of building in which a stranger waits, another one in each.</summary>
    internal const string StrangersHouse = "NPC";

    private static List<NPCObjectHolder> People => [.. SceneObject.FindAll<NPCObjectHolder>()];

    [ScreenState] public static void MainScene_with_visitor(LoggedInGame game) => WalkUpTo(game.NewRun().OnDay(2, 10), StrangersHouse);
    [ScreenState] public static void MainScene_with_couple(LoggedInGame game) => WalkUpTo(game.NewRun().OnDay(2, 18), "WaterTower");

    [ScreenState]
    public static void MainScene_with_enemy(LoggedInGame game)
    {
        Threaten(game, WalkUpTo(game.NewRun().OnDay(2, 10), "PostOffice"));
        game.Step(1.5f);
    }

    /// <summary>Enters a building, removes its zombies and walks up to a survivor until the buttons for talking show.</summary>
    internal static NPCObjectHolder WalkUpTo(LoggedInGame game, string building)
    {
        game.EnterBuilding(building).Step(0.2f);
        foreach (var zombie in SceneObject.FindAll<ZombieObjectHolder>().Except(People)) zombie.HandleDieFinish();
        var npc = People[0];
        foreach (var door in SceneObject.FindAll<SceneDoorStuff>()) door.Interactive(Tools.Instance.GetPlayer()!.SceneObject);
        game.PutHeroAt(npc.Transform.Position - new Vector2(1.2f, 0.1f)).Step(1);
        game.Press(Key.E);
        game.Step(0.6f);
        return npc;
    }

    private static void Threaten(LoggedInGame game, NPCObjectHolder npc)
    {
        game.Tap(npc.followNode.Find("NpcBar/Root/AttackBtn")!);
        game.Step(0.4f);
        game.Tap(game.Find("CommonMsgDialog").GetComponentsBelow<Button>().First(button => button.SceneObject.Name == "OkBtn").SceneObject);
        game.Step(0.4f);
    }

    [TestCase("Hospital", $"{ActorIds.Jangle} {ActorIds.DoctorDoze}")]
    [TestCase("Theatre", ActorIds.MrsHem)]
    [TestCase("PostOffice", ActorIds.PostmasterStamp)]
    [TestCase("School", ActorIds.MissChalk)]
    [TestCase("WaterTower", $"{ActorIds.QuietQiu} {ActorIds.QuietQiusHusband}")]
    [TestCase("LakeHotel", ActorIds.Bride)]
    public void People_wait_unharmed_in_their_landmarks(string building, string people)
    {
        game.NewRun().EnterBuilding(building).Step(5);

        Assert.That(People.Select(npc => npc.metaID), Is.EquivalentTo(people.Split(' ')));
        Assert.That(People.Select(npc => npc.vo!.maxBlood - npc.vo.blood), Is.All.Zero);
    }

    [Test]
    public void Mrs_Hem_swaps_the_windsock_after_a_talk()
    {
        WalkUpTo(game.NewRun().Named().Carrying(Goods.Cloth, 12), "Theatre");
        game.Press(Key.R);
        game.Step(0.4f);
        game.Listen();
        game.Step(0.4f);
        game.Tap("MissionTradeDialog/TradeBtn");

        Assert.That(Current.Run.IsHaveTalkHistory(Goods.Windsock));
    }

    [Test]
    public void Whoever_has_named_her_price_shows_the_swap_at_once()
    {
        WalkUpTo(game.NewRun().Named(), "Theatre");
        Current.Run.TryToAddHistory("Dialogue030", TalkHistoryVo.TYPE_DIALOGUE);
        game.Press(Key.R);
        game.Step(0.4f);
        Assert.That(QBDialogManger.Instance.CheckDialogIsOpen(DialogConfig.MissionTradeDialog));
    }

    [Test]
    public void The_map_knows_a_trader_after_the_first_visit()
    {
        game.NewRun();
        var house = Current.Map.allBuildingVoList.First(building => building.metaBuildingType == StrangersHouse);
        Assert.That(BigMapUtils.NameOf(house), Is.EqualTo("Somebody's in"));
        game.Enter(house);
        Assert.That(BigMapUtils.NameOf(house), Is.EqualTo(QuillBoxFacade.I18N.NameOf(People.Single().metaID)));
    }

    [Test]
    public void A_click_means_the_person_and_not_the_body_that_lies_behind_her()
    {
        var npc = WalkUpTo(game.NewRun(), "Theatre");
        var body = Resources.Load<ObjectTemplate>("Prefab/Actor/Enemey/Bodies/B001DeadChest")!.Copy(localPosition: npc.Transform.Position);
        body.GetComponent<SceneZombieDiedChest>()!.FirstTimeCreate();
        game.Step(0.2f);

        Assert.That(Picker.At(npc.Transform.Position + new Vector2(0, 0.6f)), Is.EqualTo(npc.SceneObject));
        Assert.That(Picker.At(npc.Transform.Position + new Vector2(0.7f, 0.6f)), Is.EqualTo(body));
    }

    [Test]
    public void When_every_stranger_was_met_the_pedlar_comes()
    {
        game.NewRun();
        Current.Run.alreadyUsedNpcIDList.AddRange(GlobalConfig.RANDOM_NPC_META_ID_ARRAY.Where(id => id != ActorIds.Encore));
        foreach (var expected in new[] { ActorIds.Encore, ActorIds.Pedlar })
        {
            game.Enter(new BuildingVo { metaBuildingType = StrangersHouse }).Step(0.2f);
            Assert.That(People.Single().metaID, Is.EqualTo(expected));
        }
    }

    [Test]
    public void Who_was_threatened_stays_an_enemy_and_who_was_killed_stays_dead()
    {
        Threaten(game, WalkUpTo(game.NewRun(), StrangersHouse));
        var house = Current.Building!;
        game.Enter(house).Step(0.2f);
        Assert.That(People.Single().IsHostile);

        People.Single().OnReceiveHitInfo(new HitInfoData { attackValue = 9999 });
        game.Step(2);
        game.Enter(house).Step(0.2f);
        Assert.That(People, Is.Empty);
        Assert.That(SceneObject.FindAll<SceneZombieDiedChest>(), Has.Exactly(1).Items);
    }

    [Test]
    public void Old_Wick_comes_even_to_the_smallest_house_when_the_city_is_won()
    {
        game.NewRun().EnterSafeHouse().Step(0.2f);
        Assert.That(SceneObject.FindAll<OldManStuff>().Where(man => man.IsActive), Is.Empty);

        GameVariable.FinishGame = true;
        game.EnterSafeHouse().Step(0.2f);
        game.PutHeroAt(SceneObject.FindAll<OldManStuff>().Single().Transform.Position - Vector2.UnitX).Step(0.5f);
        game.Press(Key.E);
        game.WaitFor("RoundTalkUI");
    }
}
