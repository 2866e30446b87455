using static KeepTheLamp.Tests.Modes.RoundScreens;

namespace KeepTheLamp.Tests.Modes;

public sealed class RoundTests : LoggedInTest
{
    private static List<ZombieObjectHolder> Dead => SceneObject.FindAll<ZombieObjectHolder>().FindAll(one => one.SpecialZombie != null);

    [Test]
    public void The_dead_come_from_both_ends_until_the_hero_has_died()
    {
        AirportScene(game);
        Assert.That(Dead, Is.Empty);

        QuillBoxFacade.NOTIFY.Broadcast(NotifyConfig.FINAL_FIGHT_START);
        game.Step(9.1f);
        var middle = (SceneMgr.Instance.StartPos.X + SceneMgr.Instance.EndPos.X) / 2;
        Assert.That(Dead.Select(one => one.Transform.Position.X > middle), Is.EquivalentTo(new[] { false, true, false, true }));
        Assert.That(SceneObject.FindAll<SceneExitSign>(), Is.Empty);
        Assert.That(SceneObject.FindAll<NPCObjectHolder>(), Is.Empty, "Little Wei is out of their reach");

        Current.Run.isValidData = false;
        QuillBoxFacade.NOTIFY.Broadcast(NotifyConfig.IN_GAME_NOTIFY_PLAYER_DIED);
        game.Step(11);
        Assert.That(Dead, Has.Count.EqualTo(4));
    }

    [Test]
    public void The_radio_calls_when_the_last_part_turns_up_at_the_airport()
    {
        game.NewRun().Enter(GlobalConfig.SCENE_AIRPORT);
        foreach (var part in GlobalConfig.FINAL_MISSION_IDS) Current.Run.TryToAddHistory(part, TalkHistoryVo.TYPE_MISSION_ITEM);
        game.Step(2.5f);

        Assert.That(QBDialogManger.Instance.CheckDialogIsOpen(DialogConfig.GameTalkDialog));
    }

    [Test]
    public void The_box_takes_what_fits_and_gives_back_what_the_bag_can_carry()
    {
        game.HavingWon().Carrying(Goods.Tin, 200);
        var (box, tins) = (RoundChestMgr.Instance, Current.Player.bagList.First(item => item.metaID == Goods.Tin));
        var room = VoManger.instance.roundVo.GetCanSwitchItemByVo(tins);

        Assert.That(box.Pack(tins, room + 1), Is.False);
        Assert.That(box.Pack(tins, room));
        var packed = VoManger.instance.roundVo.roundChest.itemVoList.Single();
        box.Unpack(packed, 2);
        Assert.That(Current.Run.storageBox.itemVoList.Single().num, Is.EqualTo(2), "The bag is too heavy for them");

        Current.Player.SubItemVoNumInBag(tins, tins.num);
        box.Unpack(packed, 3);
        Assert.That((Current.Player.bagList.Single(item => item.metaID == Goods.Tin).num, packed.num), Is.EqualTo((3, room - 5)));
    }

    [Test]
    public void Enter_packs_the_box_and_only_then_chooses_a_city()
    {
        RoundTalkUI(game);
        game.Carrying(Goods.Tin).Press(Key.Enter);
        Assert.That(QBDialogManger.Instance.CheckDialogIsOpen(DialogConfig.RoundChestDialog));

        RoundChestMgr.Instance.Pack(Current.Player.bagList.First(item => item.metaID == Goods.Tin), 1);
        game.Press(Key.Escape);
        game.Step(1);
        game.Press(Key.Enter);
        Assert.That(UIMgr.Instance.CheckUIIsOpen(nameof(MapUI)));
    }

    [Test]
    public void A_long_press_packs_as_many_as_are_chosen()
    {
        RoundChestSwitchUI(game);
        game.Press(Key.Right);
        game.Press(Key.Enter);

        Assert.That(VoManger.instance.roundVo.roundChest.itemVoList.Single(item => item.metaID == Goods.Tin).num, Is.EqualTo(2));
    }

    [Test]
    public void A_lit_city_cannot_be_picked_and_news_from_the_server_is_no_flight()
    {
        MapUI(game);
        game.Tap("MapUI/View/Chart/Cities/map2");
        game.Press(Key.Enter);
        ServerDataMgr.Instance.OnFrequencyRequest();
        game.WaitForServer().Step(1);

        Assert.That((RoundMgr.Instance.ChoiceMapId, GameVariable.FinishGame), Is.EqualTo((RoundMgr.NoCity, true)));
    }

    [Test]
    public void After_the_last_city_the_plane_goes_home()
    {
        game.HavingWon(cities: 34).OpenChart();
        game.Press(Key.Enter);
        game.WaitUntil(() => !GameVariable.FinishGame);

        Assert.That((RoundMgr.Instance.CurRoundInfo.mapId, RoundMgr.Instance.GetCurRoundID()), Is.EqualTo((0, 35)));
    }
}
