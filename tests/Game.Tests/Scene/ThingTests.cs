/*
 * Puts single prefabs into an empty room and checks how they answer clicks, blows, searches and
 * missing power. EnterRoom gives each test a new run and a room of its own, and Put sets a thing
 * down at a given distance ahead of the hero. Results are read from the scene and often also from
 * the records in Building, from which a room is rebuilt on the next visit.
 */
namespace KeepTheLamp.Tests.Scene;

/// <summary>Each kind of thing in buildings that the hero can use, alone in a room with the hero.</summary>
public sealed class ThingTests : LoggedInTest
{
    private static BuildingVo Building => Current.Building!;

    private static Transform Hero => Tools.Instance.GetPlayer()!;

    [SetUp]
    public void EnterRoom() => game.NewRun().EnterEmptyRoom();

    [Test]
    public void A_click_on_a_door_sends_the_hero_to_open_it_and_the_dark_behind_it_lifts()
    {
        var room = Put<SceneActiveCreateStuffBasic>("Room1", 3);
        var door = Put<SceneDoorStuff>("DoorLeft", 3.234f);

        // The position of a door is at its foot, so the tap aims one unit higher.
        game.TapScene(door.Transform.Position + Vector2.UnitY);
        game.Step(2);
        Assert.That((door.IsOpen, door.SceneObject.Find("LightBlock")!.IsActive), Is.EqualTo((true, false)));
        Assert.That(room.SceneObject.Find("RoomBase/Cover"), Is.Null);

        // The second tap closes the door again, which brings back its collider and its LightBlock.
        game.TapScene(door.Transform.Position + Vector2.UnitY);
        game.Step(1);
        Assert.That((door.GetComponent<Collider>()!.enabled, door.SceneObject.Find("LightBlock")!.IsActive), Is.EqualTo((true, true)));
    }

    [Test]
    public void A_click_on_a_chest_in_the_dark_sends_the_hero_to_open_the_door()
    {
        Put<SceneActiveCreateStuffBasic>("Room1", 3);
        var door = Put<SceneDoorStuff>("DoorLeft", 3.234f);
        var chest = Put<SceneChestBox>("Chests/Crate", 5);

        game.TapScene(chest.Transform.Position + new Vector2(0, 0.5f));
        game.Step(2);
        // The chest lies behind the door, and the hero must still be in front of it: the click
        // opens the door and does not take him on to the chest.
        Assert.That((door.IsOpen, Hero.Position.X < door.Transform.Position.X), Is.EqualTo((true, true)));
    }

    [Test]
    public void A_door_takes_a_hundred_and_bursts_once()
    {
        var door = Put<SceneDoorStuff>("DoorLeft", 3);
        var bursts = 0;
        // Counts how often the door announces that it is open, which must happen once however it
        // is treated afterwards.
        QuillBoxFacade.NOTIFY.AddListener<Vector2>(NotifyConfig.OPEN_ROOM_DOOR, _ => bursts++);

        door.OnReceiveHitInfo(new HitInfoData { attackValue = 99 });
        Assert.That(door.IsBroken, Is.False);

        // The damage adds up: 99 left the door standing, and this makes 100. The blow and the use
        // that follow must neither announce it again nor bring the collider back.
        door.OnReceiveHitInfo(new HitInfoData { attackValue = 1 });
        door.OnReceiveHitInfo(new HitInfoData { attackValue = 1 });
        door.Interactive(Hero.SceneObject);
        game.Step(0.1f);
        Assert.That(
            (bursts, door.GetComponent<Collider>()!.enabled, door.SceneObject.Find("LightBlock")!.IsActive), Is.EqualTo((1, false, false)));
    }

    /// <summary>
    /// The points are relative to the room's position. A door slightly outside still counts when it
    /// is low, at 0.8 but not at 1.1, and a point one room height up belongs to the floor above.
    /// </summary>
    [TestCase(-0.5f, 0.8f, ExpectedResult = true, TestName = "A door at its corner lifts the dark")]
    [TestCase(7.9f, 0f, ExpectedResult = true, TestName = "So does one at the other corner")]
    [TestCase(-0.5f, 1.1f, ExpectedResult = false, TestName = "Not one that is too high")]
    [TestCase(0.2f, GlobalConfig.SCENE_ROOM_HEIGHT, ExpectedResult = false, TestName = "Not the door upstairs")]
    [TestCase(3f, 3f, ExpectedResult = true, TestName = "Whatever happens in the room does")]
    public bool The_dark(float x, float y)
    {
        var room = Put<SceneActiveCreateStuffBasic>("Room1", 2);
        QuillBoxFacade.NOTIFY.Broadcast(NotifyConfig.OPEN_ROOM_DOOR, room.Transform.Position + new Vector2(x, y));
        // Single holds because the room is the only thing here that records a cover.
        return Building.allPassiveCreateStuffList.OfType<BlackCoverVo>().Single().isHide;
    }

    [TestCase(false, ExpectedResult = "cover")]
    [TestCase(true, ExpectedResult = "Ui_board_X")]
    public string A_scout_sees_through_the_dark(bool isScout)
    {
        SkillDataMgr.Instance.OnSkillDataListRet(
            new() { SkillInfo = { new Pb.SkillInfo { SkillID = SkillIds.LamplightersEyes, Level = isScout ? 1 : 0 } } });
        // The skill is applied before the room is put down, since the picture of the cover is read
        // straight after its creation.
        SkillDataMgr.Instance.SyncSkillEffect();

        return Put<SceneActiveCreateStuffBasic>("Room1", 2).SceneObject.Find("RoomBase/Cover/Core")!.GetComponent<Sprite>()!.image!.Name;
    }

    /// <summary>
    /// 0 and 101 leave nothing to chance, so twenty chests must all agree.
    /// </summary>
    [TestCase(0, false)]
    [TestCase(101, true)]
    public void A_skilled_searcher_finds_something_more(int percent, bool findsMore)
    {
        Current.Run.skillSearchChestExtraGainPercent = percent;
        for (var i = 0; i < 20; i++) Put<SceneChestBox>("Chests/Crate", 2);

        // Cast fails on a record that is not a chest, so this also relies on the empty room having
        // recorded nothing else.
        Assert.That(Building.allPassiveCreateStuffList.Cast<ChestVo>().Select(chest => chest.isExtraGainChest), Is.All.EqualTo(findsMore));
    }

    [Test]
    public void A_building_that_has_filled_up_again_has_more_in_its_chests()
    {
        var night = DefendConfig.Instance.checkpoint.First(night => night.Reset_building.Length > 0);
        night.Reset_building[0].value = 1.5f;
        // Rolled before the reset, to have the plain amounts for comparison.
        var plain = Roll();
        Building.ResetData(night.ID);

        // Whole numbers times 1.5, rounded up: 1 becomes 2, 2 becomes 3 and 3 becomes 5.
        Assert.That(Roll(), Is.Not.Empty.And.EqualTo(plain.Select(count => (count * 3 + 1) / 2)));

        List<int> Roll()
        {
            // The same seed before each chest gives the same items, so the amounts differ only by
            // the factor.
            Dice.Seed(4);
            return Building.GetStuffVoByUID<ChestVo>(Put<SceneChestBox>("Chests/Crate", 2).UID)!.itemVoList.ConvertAll(item => item.num);
        }
    }

    [Test]
    public void A_chest_rocks_while_it_is_searched_and_stands_straight_when_he_gives_up()
    {
        var look = Put<SceneChestBox>("Chests/Crate", 0.8f).SceneObject.Find("Look")!.Transform;

        game.TapScene(look.Position + new Vector2(0, 0.5f));
        game.WaitUntil(() => look.LocalAngle != 0, "The rocking", seconds: 1);
        // Walking away breaks off the search.
        game.Hold(Key.A);
        game.Step(0.5f);

        Assert.That(look.LocalAngle, Is.Zero);
    }

    [Test]
    public void A_chest_and_a_body_that_were_emptied_stay_away_even_if_the_hero_leaves_while_they_fade()
    {
        var chest = Building.GetStuffVoByUID<ChestVo>(Put<SceneChestBox>("Chests/Crate", 2).UID)!;
        var zombie = MetaPrefabPath.instance.GetTemplate(ActorIds.Neighbour)!.Root.GetComponent<ZombieObjectHolder>()!;
        var body = zombie.DiedBodyChestPrefab!.Copy<SceneZombieDiedChest>();
        // The body doesn't go through Put, so it has to be recorded here before its record can be
        // emptied.
        body.FirstTimeCreate();
        chest.itemVoList.Clear();
        Building.GetStuffVoByUID<ChestVo>(body.GetUID()!)!.itemVoList.Clear();

        QuillBoxFacade.NOTIFY.Broadcast(NotifyConfig.CHEST_DIALOG_CLOSE);
        body.Interactive(Hero.SceneObject);

        // No step has passed since the chest and the body were closed, so their records must
        // change at once and not when the fading ends. The chest stays in the records, marked as
        // removed, while the body's record is gone.
        Assert.That((chest.isRemoved, Building.GetStuffVoByUID<ChestVo>(body.GetUID()!)), Is.EqualTo((true, (ChestVo?)null)));
    }

    [Test]
    public void In_the_story_a_chest_opens_without_a_dialog()
    {
        var chest = Put<SceneChestBox>("Chests/Crate", 2);
        var hero = Hero.SceneObject;
        // Set only after the chest is in place, and needed just while it is used.
        GlobalConfig.GameMode = GlobalConfig.MODE_STORY;

        chest.Interactive(hero);
        GlobalConfig.GameMode = GlobalConfig.MODE_SURVIVAL;
        game.Step(0.4f);

        // The variable was never cleared: a destroyed component compares equal to null.
        Assert.That((chest == null, QBDialogManger.Instance.GetOpenUICount()), Is.EqualTo((true, 0)));
    }

    [TestCase(100, ExpectedResult = "lamp", TestName = "A switch lights its lamp")]
    [TestCase(-1, ExpectedResult = "lamp_broken", TestName = "Without power the lamp is broken")]
    public string A_switch(int percent)
    {
        // Has to be set before the lamp and the switch are created. With -1 no roll can succeed.
        MetaSceneGenerate.instance.GetBuildingInfoByID(Building.metaBuildingType).openLightPrecent = percent;
        var lamp = Put<GameLightImg>("Lamp", 2);
        // The empty first slot checks that a switch copes with a missing lamp.
        Resources.Load<ObjectTemplate>("Prefab/Rooms/Common/Switch")!.Copy<SceneLightSwith>().allLightImgArray = [null, lamp];
        game.Step();

        // Uses the switches that are still in the scene after the step, which may be none.
        foreach (var working in SceneObject.FindAll<SceneLightSwith>()) working.Interactive(Hero.SceneObject);

        Assert.That(lamp.lightSource!.IsActive, Is.EqualTo(percent > 0));
        return Path.GetFileName(lamp.GetComponent<Sprite>()!.image!.Name);
    }

    [Test]
    public void What_the_player_has_found_elsewhere_is_not_there()
    {
        var (found, missing) = (GlobalConfig.FINAL_MISSION_IDS[0], GlobalConfig.FINAL_MISSION_IDS[1]);
        Current.Run.TryToAddHistory(found, TalkHistoryVo.TYPE_MISSION_ITEM);
        foreach (var id in new[] { found, missing })
            Resources.Load<ObjectTemplate>("Prefab/Rooms/Common/MissionItem")!.Copy<PassiveSceneMissionItem>().metaID = id;
        // Both items are created alike; in this step the one already in the history has to
        // disappear.
        game.Step();

        Assert.That(SceneObject.FindAll<PassiveSceneMissionItem>().Select(item => item.metaID), Is.EqualTo(new[] { missing }));
    }

    /// <summary>
    /// The spot is first 1.9 and then 2.9 away, and the limit lies between. Three answers in a
    /// whole second show that changes are reported and not each step, beginning with a false.
    /// </summary>
    [Test]
    public void Whoever_asks_hears_whether_the_hero_is_near()
    {
        var heard = new List<bool>();
        var spot = new SceneObject("Spot");
        spot.Transform.Position = Hero.Position + new Vector2(1.9f, 0);
        spot.AddComponent<HeroDistanceChecker>().CheckAction = heard.Add;

        game.Step(0.5f);
        spot.Transform.Position += Vector2.UnitX;
        game.Step(0.5f);

        Assert.That(heard, Is.EqualTo(new[] { false, true, false }));
    }

    /// <summary>
    /// Places a prefab on the floor, ahead of the hero or behind him if the number is negative.
    /// Things that the building keeps a record of are recorded by FirstTimeCreate; others, such as
    /// a lamp, skip that. The step lets the thing start before the test touches it. T must sit on
    /// the root of the prefab.
    /// </summary>
    private T Put<T>(string name, float ahead) where T : Component
    {
        var place = new Vector2(Hero.Position.X + ahead, SceneMgr.Instance.StartPos.Y);
        var thing = Resources.Load<ObjectTemplate>("Prefab/Rooms/Common/" + name)!.Copy(null, place);
        thing.GetComponent<SceneActiveCreateStuffBasic>()?.FirstTimeCreate();
        game.Step();
        return thing.GetComponent<T>()!;
    }
}
