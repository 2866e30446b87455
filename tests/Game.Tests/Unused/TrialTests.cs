/*
 * Presses the developers' buttons and runs the trial components, checking that dialogs, buildings,
 * zombies, buffs, scene loads and messages come out as asked. New puts the component on a fresh
 * scene object, and the test calls its handler directly, as a press would. Where a handler works
 * on a run or a scene, the test enters that first, and it steps the game afterwards because the
 * effects take time.
 */
namespace KeepTheLamp.Tests.Unused;

public sealed class TrialTests : LoggedInTest
{
    private static IEnumerable<TestCaseData> Openers()
    {
        // The component is made inside the delegate because NUnit lists the cases before a game is
        // running. The name is set by hand, as a delegate argument would say nothing in the test
        // list.
        static TestCaseData Case<T>(string dialog, Action<T> press) where T : Component, new() =>
            new TestCaseData(dialog, () => press(New<T>())).SetName($"A developer's button opens {dialog}");

        yield return Case<DevDialogBtn>(DialogConfig.ChoiceSkillDialog, button => button.OnClickDevBtn());
        yield return Case<DevOpenDialogBtn>(DialogConfig.BagDialog, button => button.OpenChoiceFloorDialog());
        yield return Case<DevOpenMissionItemInfoDialog>(DialogConfig.MissionItemInfoDialog, button => button.OnClickBtn(Goods.RunwayGlass));
        yield return Case<DevOpenTradeDialogBtn>(DialogConfig.TradeNPCDialog, button => button.OpenTradeDialog());
        yield return Case<DevCommonBtn>(
            DialogConfig.FixWorkshopDialog, button => button.OpenFixWorkshopDialog(MetaWorkshopConfig.WORKSHOP_TYPE_BED));
        yield return Case<DevCommonBtn>(DialogConfig.ToolWorkShopDialog, button => button.OpenToolWorkshopDialog());
        yield return Case<DevCommonBtn>(DialogConfig.FoodWorkShopDialog, button => button.OpenFoodWorkshopDialog());
        yield return Case<DevCommonBtn>(DialogConfig.BedWorkShopDialog, button => button.OpenBedWorkshopDialog());
        yield return Case<DevCommonBtn>(DialogConfig.SearchChestDialog, button => button.OpenSearchChestDialog());
        yield return Case<DevCommonBtn>(DialogConfig.SafeHouseStorageDialog, button => button.OpenSafeHouseStorageBoxDialog());
        yield return Case<DevCommonBtn>(DialogConfig.GameLoseDialog, button => button.OpenGameLoseDialog());
    }

    [TestCaseSource(nameof(Openers))]
    public void A_button_opens_its_dialog(string dialog, Action press)
    {
        game.NewRun().EnterBuilding("Apartment_1");
        press();
        game.Step(0.5f);
        Assert.That(QBDialogManger.Instance.CheckDialogIsOpen(dialog));
    }

    [Test]
    public void A_building_is_made_anew_and_again_from_its_records()
    {
        game.NewRun().EnterBuilding("Apartment_1");
        var trial = New<DevGenerateScene>();
        (trial.buildingID, trial.sceneRootTrans) = ("Apartment_1", SceneObject.FindAll<SceneInitLogic>()[0].sceneRootTrans);
        // Reads the scene afresh at each call. Zombies hang under the same parent as the rooms and
        // are left out. The names are sorted, so the same rooms in another order count as the same
        // building.
        string[] Rooms() =>
        [
            .. trial.sceneRootTrans.SceneObject.Find("BuildingStart")!.Children
                .Where(part => part.GetComponent<ZombieObjectHolder>() == null).Select(room => room.Name).Order(),
        ];
        var first = Rooms();

        trial.Generate();
        game.Step(1);
        var second = Rooms();
        // Builds from the records that Generate left, so the rooms must match the second set and
        // not be drawn again.
        trial.ReCreateFromVo();
        game.Step(1);

        Assert.That(second, Is.Not.Empty.And.Not.EqualTo(first));
        Assert.That(Rooms(), Is.EquivalentTo(second));
    }

    [Test]
    public void The_dead_are_dropped_where_asked()
    {
        game.NewRun().EnterEmptyRoom();
        var one = New<AddZombieBtn>();
        (one.randomPointArray, one.ZombieTemplate) = ([Tools.Instance.GetPlayer()!], MetaPrefabPath.instance.GetTemplate(ActorIds.Waiter)!);

        one.OnClickAddZombieBtn();
        Assert.That(SceneObject.FindAll<ZombieObjectHolder>(), Has.Count.EqualTo(1));
        New<SkillTestBtn>().OnClickSillTestBtn();
        // The zombie from the first button is still counted, so the second one adds five to seven.
        Assert.That(SceneObject.FindAll<ZombieObjectHolder>(), Has.Count.InRange(6, 8));
    }

    [Test]
    public void Buttons_move_the_clock_give_a_buff_and_lead_to_the_ending()
    {
        game.NewRun().OnDay(3).EnterEmptyRoom();
        var saved = VoManger.instance;

        New<DevCommonBtn>().AddGameTime(GameDateTime.DAY_SECOND);
        New<TestAddBuffIcon>().OnClickAddBuff();
        game.Step(0.5f);
        Assert.That(saved.gameVo.date.day, Is.EqualTo(3));
        Assert.That(saved.playerVo.buffVoList.Select(buff => buff.buffID), Does.Contain(GlobalConfig.BUFF_ID_NO_SLEEP));

        New<DevWelcomeBtn>().OnClickWelcomeBtn();
        game.WaitUntil(() => Scenes.Current == GlobalConfig.SCENE_FINISH, "The ending");
        // No assertion follows: the ending only has to run on for a second.
        game.Step(1);
    }

    [Test]
    public void A_scene_is_held_back_for_two_seconds_and_gets_its_room()
    {
        TestGame.StandIn("Scenes/LoadingB", """<Scene><Object name="SceneRoot"><Object name="BuildStartPosPH"/></Object></Scene>""");
        var button = New<LoadALoadBtn>();

        button.OnClickLoadBtn();
        game.Step(1.5f);
        // Clicked again after 1.5 seconds, while the first load is still held back. The next step
        // brings the total to 2.5 seconds, past the two of the first click but short of two from
        // this one, so a second click must not restart the wait.
        button.OnClickLoadBtn();
        Assert.That(Scenes.Current, Is.EqualTo(GlobalConfig.SCENE_WELCOME));
        game.Step(1);

        // The new room is added beside the placeholder, which stays.
        Assert.That(game.Find("SceneRoot").Children.Select(child => child.Name), Is.EqualTo(["BuildStartPosPH", "Room1"]));
    }

    [Test]
    public void The_log_shows_that_messages_for_later_arrive_once_a_round()
    {
        var lines = new List<string>();
        void Hear(LogMessage message) => lines.Add(message.Text);
        // Listens before the components are made, so that messages from their start are caught
        // too. It is removed before the assertions, so a failing one leaves no listener behind.
        Log.Received.Add(Hear);
        New<TestNotifyLogic>();
        New<TestListContain>();
        game.Step(0.5f);
        Log.Received.Remove(Hear);

        // Exact counts: a message for later that arrived twice in a round would break the second
        // one.
        Assert.That(lines, Has.Exactly(10).StartsWith("Receive Normal").And.Exactly(2).StartsWith("Receive Later"));
        Assert.That(lines, Does.Contain("List is contain (1,2): True"));
    }

    private static T New<T>() where T : Component, new() => new SceneObject("Trial").AddComponent<T>();
}
