namespace KeepTheLamp.Tests.Hud;

/// <summary>What hangs over actors and things.</summary>
public sealed class OverheadTests : LoggedInTest
{
    private static Transform Hero => Tools.Instance.GetPlayer()!;

    [SetUp]
    public void EnterAHouse() => game.NewRun().EnterWithHud();

    [Test]
    public void A_click_on_a_zombie_marks_it_until_it_is_dead()
    {
        var zombie = MetaPrefabPath.instance.GetTemplate(ActorIds.Neighbour)!.Copy<ZombieObjectHolder>();
        zombie.Transform.Position = Hero.Position + new Vector2(2.5f, 0);
        game.Step(0.2f);
        Current.Vitals.currentBlood = 10_000;

        game.TapScene(zombie.Transform.Position + Vector2.UnitY);
        game.Step(0.2f);
        Assert.That(game.Find("EnemyMark").Transform.Position.X, Is.EqualTo(zombie.Transform.Position.X).Within(0.3f));

        game.WaitUntil(() => zombie == null || zombie.IsDead(), "Its end", seconds: 60);
        game.Step(0.5f);
        Assert.That(SceneObject.FindActive("EnemyMark"), Is.Null);
    }

    [Test]
    public void A_click_on_the_floor_is_marked_for_a_second()
    {
        game.TapScene(Hero.Position + new Vector2(2, 0.2f));
        game.Step(0.8f);
        Assert.That(SceneObject.FindActive("ItemMark"), Is.Not.Null);
        game.Step(0.4f);
        Assert.That(SceneObject.FindActive("ItemMark"), Is.Null);
    }

    [Test]
    public void A_click_on_a_chest_fills_the_bar_and_opens_it()
    {
        var chest = SceneObject.FindAll<SceneChestBox>()
            .OrderBy(one => one.Transform.Position.Y > 2).ThenBy(one => one.Transform.Position.X).First();
        Hero.Position = chest.Transform.Position + new Vector2(0, 0.1f);
        // In the dark a click would look for the room's door.
        QuillBoxFacade.NOTIFY.Broadcast(NotifyConfig.OPEN_ROOM_DOOR, Hero.Position);
        game.Step(1.5f);
        Assert.That(game.Find<Image>("UseBtn/Icon").picture, Is.SameAs(InteractionKind.Chest.Icon()));

        game.Tap(chest.SceneObject);
        game.Step(1);
        Assert.That(game.Find("SearchBar/Progress").Transform.LocalScale.X, Is.EqualTo(0.5f).Within(0.15f));
        game.WaitFor("SearchChestDialog");
    }

    [Test]
    public void Between_two_ticks_of_the_clock_the_display_makes_no_garbage()
    {
        // In the program's first seconds the sounds are computed in the background, which would disturb the measurement.
        game.Step(10);
        var before = GC.GetAllocatedBytesForCurrentThread();
        for (var frame = 0; frame < 20; frame++) World.Step(0.01f);
        Assert.That(GC.GetAllocatedBytesForCurrentThread() - before, Is.Zero);
    }

    [Test]
    public void The_hero_speaks_of_his_wounds_first_and_then_of_his_hunger()
    {
        var (body, words) = (Current.Vitals, game.Find<Text>("TipsBar/Sheet/Card/Text"));
        (body.currentBlood, body.currentHungry) = (50, 50);

        game.Step(1);
        Assert.That(Wordings("Blood"), Does.Contain(words.text));
        game.Step(4.2f);
        Assert.That(Wordings("Hungry"), Does.Contain(words.text));

        static string[] Wordings(string trouble) =>
            [.. Enumerable.Range(0, 3).Select(i => QuillBoxFacade.I18N.GetText($"ActorTips_{trouble}_{i}"))];
    }

    [Test]
    public void A_panel_stays_over_its_target_at_any_zoom_and_goes_with_it()
    {
        TestGame.StandIn(UIPath.Path["DefendTalkItem"], """<Object size="40"><HUDBase/></Object>""");
        var target = new SceneObject("Target");
        target.Transform.Position = Hero.Position;
        var panel = UIMgr.Instance.CreateHUDItem("DefendTalkItem", target.Transform)!;
        panel.GetComponent<HUDBase>()!.SetOffset(Vector2.UnitY);
        TouchMgr.Instance.HandleCameraSize(0.5f);
        game.Step(0.2f);

        Assert.That(Vector2.Distance(TestGame.PlaceOf(panel), TestGame.PlaceOf(target.Transform.Position + Vector2.UnitY)), Is.LessThan(1));
        Assert.That(panel.Transform.LocalScale.X, Is.EqualTo(4.7f / Camera.Main!.size));
        target.Destroy();
        game.Step(0.1f);
        Assert.That(panel == null);
    }

    [TestCase(25, false, TestName = "A number in the scene is left to the canvas")]
    [TestCase(0, true, TestName = "A miss rises in the scene and then goes")]
    public void A_number_in_the_scene(int harm, bool showsItself)
    {
        var handedOver = 0;
        DelegateMgr.Instance.playHpChange.Add((value, _, _, _) => handedOver += value);
        var number = Resources.Load<ObjectTemplate>("Prefab/Actor/Parts/HitNum")!.Copy<ActorHitNumEffect>();
        number.PlayEffect(harm, isCriticalHit: false, isBadGuy: true);
        game.Step(0.7f);
        Assert.That((number.IsActive, number.IsActive && number.Transform.Position.Y > 0.5f), Is.EqualTo((showsItself, showsItself)));
        game.Step(0.4f);
        Assert.That((number.IsActive, handedOver), Is.EqualTo((false, harm)));
    }

    [Test]
    public void A_second_message_keeps_the_banner_up_for_two_more_seconds()
    {
        var banner = game.Find<InterphoneTips>("InterphoneTips");
        foreach (var words in new[] { "first", "second" })
        {
            QuillBoxFacade.NOTIFY.Broadcast(NotifyConfig.SHOW_INTERPHONE_TIPS, words);
            game.Step(1.5f);
        }
        Assert.That((banner.msgTF.text, banner.Transform.LocalScale.X), Is.EqualTo(("second", 1f)));
        Assert.That(banner.SceneObject.Rect.AnchoredPosition.Y, Is.GreaterThan(-100), "It hangs below the clock");
        game.Step(1);
        Assert.That(banner.Transform.LocalScale.X, Is.Zero);
    }

    [Test]
    public void Attacking_one_of_the_living_has_to_be_confirmed()
    {
        var (bar, npc) = HudStates.PutNpcBar(game);
        NPCActorVo? attacked = null;
        QuillBoxFacade.NOTIFY.AddListener<NPCActorVo>(NotifyConfig.CONFIRM_TO_ATTACK_NPC, vo => attacked = vo);

        game.Tap(bar.attackBtn);
        Assert.That((attacked, bar.root.IsActive), Is.EqualTo(((NPCActorVo?)null, false)));
        game.Step(0.4f);
        game.Press(Key.Enter);
        Assert.That(attacked, Is.SameAs(npc));
    }

    [TestCase(5400, ExpectedResult = "1.5h")]
    [TestCase(900, ExpectedResult = "0.2h")]
    [TestCase(7200, ExpectedResult = "2h")]
    public string A_buff_shows_the_hours_that_are_left(int seconds)
    {
        var now = Current.Run.date.secondFromStart;
        Current.Player.AddBuffVo(new BuffVo { buffID = GlobalConfig.BUFF_ID_NO_SLEEP, durationTime = 7200, finishTime = now + seconds });
        game.Step();
        return game.Find("Status/Buffs").Children[^1].GetComponent<BuffIconCp>()!.remainTimeTF.text;
    }
}
