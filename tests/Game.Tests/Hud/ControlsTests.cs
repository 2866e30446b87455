namespace KeepTheLamp.Tests.Hud;

public sealed class ControlsTests : LoggedInTest
{
    private static float HeroX => Tools.Instance.GetPlayer()!.Position.X;

    [Test]
    public void Keys_walk_to_the_door_and_open_it()
    {
        game.NewRun().EnterWithHud();
        game.Hold(Key.D);
        game.Step(3);
        game.Release(Key.D);
        game.Step(0.3f);
        var atDoor = HeroX;

        game.Press(Key.E);
        game.Step(1.5f);
        game.Hold(Key.Right);
        game.Step(1);

        Assert.That(HeroX, Is.GreaterThan(atDoor + 1));
    }

    [TestCase(false, 3, ExpectedResult = GlobalConfig.SCENE_MAP, TestName = "He can leave a building when he has run past its exit")]
    [TestCase(true, 14, ExpectedResult = GlobalConfig.SCENE_MAIN, TestName = "He doesn't leave home when he is in the garden")]
    public string Past_the_exit(bool isAtHome, float distance)
    {
        game.NewRun();
        if (isAtHome) game.EnterSafeHouse();
        else game.EnterWithHud();
        var exit = SceneObject.FindAll<SceneExitSign>().MinBy(exit => exit.Transform.Position.X)!;
        game.PutHeroAt(exit.Transform.Position - new Vector2(distance, 0)).Step(1.2f);

        game.Press(Key.E);
        game.Step(1);
        return Scenes.Current!;
    }

    [TestCase(-25, false, TestName = "A slight push of the stick moves nobody")]
    [TestCase(-40, true, TestName = "A firm push of the stick walks")]
    public void The_mouse_steers(float push, bool walks)
    {
        game.NewRun().EnterWithHud();
        var (start, stick) = (HeroX, game.Find("Stick/TouchArea"));
        game.Press(stick);
        Input.Move(Input.Mouse, TestGame.PlaceOf(stick) + new Vector2(push, 0));
        game.Step(0.5f);

        Assert.That(HeroX < start - 0.5f, Is.EqualTo(walks));
    }

    [TestCase("dialog")]
    [TestCase("focus")]
    [TestCase("scene")]
    public void Nothing_stays_pressed_after(string what)
    {
        game.NewRun().EnterWithHud();
        game.Hold(Key.A);
        game.Hold(Key.Space);
        game.Step(0.2f);
        Assert.That(GameVariable.IsTouchAttackBtn);

        if (what == "dialog") game.Press(Key.Escape);
        else if (what == "focus") Input.ReleaseAll();
        else game.EnterWithHud();
        game.Step(0.5f);
        Assert.That(GameVariable.IsTouchAttackBtn, Is.False);

        game.Release(Key.A);
        if (what == "dialog") game.Press(Key.Escape);
        game.Step(1.5f);
        var stands = HeroX;
        game.Step(0.5f);
        Assert.That(HeroX, Is.EqualTo(stands).Within(0.01f));
    }

    [TestCase(Key.Digit1, true, TestName = "Held fists strike on")]
    [TestCase(Key.Digit3, true, TestName = "A held automatic gun fires on")]
    [TestCase(Key.Digit4, false, TestName = "A held pistol fires once")]
    public void Holding_fire(Key weapon, bool goesOn)
    {
        game.NewRun().Equipped().Carrying(Goods.RedGirlsPistol).Carrying(MetaWeaponInfo.Of(Goods.RedGirlsPistol)!.bulletMetaID, 30);
        Current.Player.weaponList[2] = Current.Player.bagList.First(item => item.metaID == Goods.RedGirlsPistol);
        game.EnterWithHud().Press(weapon);
        game.Step(0.5f);
        var (attacks, rounds) = (0, Rounds());
        DelegateMgr.Instance.pointDownFireButton.Add(() => attacks++);

        game.Hold(Key.Space);
        game.Step(3);

        var blows = weapon == Key.Digit1 ? attacks : rounds - Rounds();
        Assert.That(blows, goesOn ? Is.GreaterThan(2) : Is.EqualTo(1));

        static int Rounds() =>
            Current.Player.WeaponInHand is { } gun
                ? Current.Player.GetBagNoDurabilityItemNumByMetaID(MetaWeaponInfo.Of(gun.metaID)!.bulletMetaID) : 0;
    }

    [Test]
    public void A_number_key_changes_the_weapon_on_the_fire_button()
    {
        game.NewRun().Equipped().EnterWithHud().Press(Key.Digit3);
        game.Step(0.5f);

        Assert.That(game.Find<Image>("FireBtn/Icon").picture, Is.SameAs(Resources.Load<Picture>("Img/Item/" + Goods.SewingMachine)));
        Assert.That(game.Find("Weapon2/Cell/Chosen").IsActive);
    }

    [Test]
    public void Two_quick_presses_eat_one_piece()
    {
        game.NewRun().Equipped().EnterWithHud();
        Current.Vitals.currentHungry = 50;
        game.Press(Key.Z);
        game.Step(0.85f);
        game.Press(Key.Digit5);
        game.Step(2);

        Assert.That(game.Find<Text>("Item1/Cell/Num").text, Is.EqualTo("2"));
    }

    [Test]
    public void Beside_the_notice_board_the_fire_key_upgrades_the_house()
    {
        game.NewRun().EnterEmptyRoom();
        var (upgrades, attacks) = (0, 0);
        DelegateMgr.Instance.pointDownFireButton.Add(() => attacks++);
        var board = HudStates.PutNoticeBoard(game);
        board.GetComponent<Touchable>()!.Touched += () => upgrades++;

        game.Press(Key.Space);
        Assert.That((upgrades, attacks, SceneObject.FindActive("UseBtn")), Is.EqualTo((1, 0, (SceneObject?)null)));

        board.Destroy();
        game.Step(0.1f);
        game.Press(Key.Space);
        Assert.That((upgrades, attacks > 0), Is.EqualTo((1, true)));
    }

    [Test]
    public void The_folded_bar_hears_no_keys()
    {
        game.NewRun().EnterWithHud();
        foreach (var opens in new[] { 0, 1 })
        {
            game.Press(Key.F);
            game.Step(0.3f);
            game.Press(Key.Y);
            Assert.That(QBDialogManger.Instance.GetOpenUICount(), Is.EqualTo(opens));
        }
    }

    [Test]
    public void The_offers_at_home_fold_away_with_the_bar()
    {
        game.NewRun().EnterSafeHouse();
        foreach (var opens in new[] { 0, 1 })
        {
            game.Press(Key.F);
            game.Step(0.3f);
            game.Press(Key.P);
            Assert.That(QBDialogManger.Instance.GetOpenUICount(), Is.EqualTo(opens));
        }
    }

    [Test]
    public void Whoever_moves_in_has_one_safe_house_and_no_way_home()
    {
        game.NewRun().EnterWithHud();
        var map = Current.Map;
        QuillBoxFacade.NOTIFY.Broadcast(NotifyConfig.CALL_TO_MOVE_SAFE_HOUSE);

        Assert.That(map.allBuildingVoList.Single(building => building.isSetAsSafeHouse), Is.SameAs(map.CurrentEnterBuildVo));
        Assert.That(SceneObject.FindActive("BackHomeBtn"), Is.Null);
    }

    [Test]
    public void A_slot_that_was_empty_while_the_hero_ate_works_when_it_is_filled()
    {
        game.NewRun().Equipped().EnterWithHud();
        Current.Vitals.currentHungry = 50;
        game.Press(Key.Digit5);
        game.Step(1.5f);
        (Current.Player.useableItemList[0], Current.Player.useableItemList[1]) = (null, Current.Player.useableItemList[0]);
        DelegateMgr.Instance.updateOldItemInfo.Send();
        game.Press(Key.Digit6);
        game.Step(1);

        Assert.That(game.Find<Text>("Item2/Cell/Num").text, Is.EqualTo("1"));
    }

    [Test]
    public void Wheel_keys_and_slider_share_one_zoom_that_lasts_to_the_next_house()
    {
        game.NewRun().EnterWithHud();
        var slider = game.Find<Slider>("Zoom/Slider");
        game.TurnWheel(30);
        game.Step(0.5f);
        Assert.That((Camera.Main!.size, slider.value), Is.EqualTo((GameVariable.CameraMinSize, 1f)));

        game.Press(Key.PageDown);
        game.Press(Key.PageDown);
        game.EnterWithHud();
        Assert.That(Camera.Main!.size, Is.EqualTo((GameVariable.CameraMinSize + GameVariable.CameraMainSize) / 2).Within(0.01f));
    }

    [Test]
    public void Sleep_stops_the_clock_and_lets_it_go_however_it_ends([Values] bool isCutShort)
    {
        game.NewRun().EnterWithHud();
        QuillBoxFacade.NOTIFY.Broadcast(NotifyConfig.GUI_SHOW_SLEEP_EFFECT);
        game.Step(4.4f);
        Assert.That(Time.Scale, Is.Zero);

        if (isCutShort) game.Find("SurvivalHud").Destroy();
        else game.Step(0.4f);
        Assert.That(Time.Scale, Is.EqualTo(1));
    }

    [Test]
    public void The_controls_step_aside_for_something_to_watch()
    {
        game.NewRun().EnterWithHud();
        var place = TestGame.PlaceOf(game.Find("FireBtn"));
        DelegateMgr.Instance.onHideMianUI.Send(true);
        game.Step(0.5f);
        game.Press(Key.Escape);
        Assert.That(QBDialogManger.Instance.GetOpenUICount(), Is.Zero);

        DelegateMgr.Instance.onHideMianUI.Send(false);
        game.Step(0.5f);
        Assert.That(TestGame.PlaceOf(game.Find("FireBtn")), Is.EqualTo(place));
    }

    [Test]
    public void A_buff_is_shaken_off_when_the_server_has_its_diamonds_and_is_paid_once()
    {
        HudStates.LookAtBuff(game, GlobalConfig.BUFF_ID_NO_ENERGY);
        var (dialog, uses) = (game.Find<BuffInfoDialog>("BuffInfoDialog"), AdManager.Instance.GetADButtonUsableTime(3));
        dialog.OnClickSureBtn();
        dialog.OnClickSureBtn();
        Assert.That(Current.Player.HasBuff(GlobalConfig.BUFF_ID_NO_ENERGY));

        game.WaitForServer();
        Assert.That(Current.Player.HasBuff(GlobalConfig.BUFF_ID_NO_ENERGY), Is.False);
        Assert.That(Current.Account.diamond, Is.EqualTo(100 - AdvertisingConfig.Instance.GetADInGameInfoById(3)!.diamondCost));
        Assert.That(AdManager.Instance.GetADButtonUsableTime(3), Is.EqualTo(uses - 1));

        game.Pass(TimeSpan.FromDays(1));
        Assert.That(AdManager.Instance.GetADButtonUsableTime(3), Is.EqualTo(uses));
    }

    [Test]
    public void A_refused_payment_for_a_buff_can_be_tried_again()
    {
        HudStates.LookAtBuff(game, GlobalConfig.BUFF_ID_NO_ENERGY);
        game.Owning(diamonds: 0);
        game.Press(Key.Enter);
        game.WaitForServer();
        Assert.That(Current.Player.HasBuff(GlobalConfig.BUFF_ID_NO_ENERGY));

        game.Owning(diamonds: 100);
        game.Press(Key.Enter);
        game.WaitForServer();
        Assert.That(Current.Player.HasBuff(GlobalConfig.BUFF_ID_NO_ENERGY), Is.False);
    }

    [Test]
    public void With_an_advert_ready_a_buff_goes_when_it_has_been_seen_and_costs_nothing()
    {
        HudStates.LookAtBuff(game, GlobalConfig.BUFF_ID_NO_ENERGY);
        GameVariable.IsHasLoadedAd = true;
        game.Press(Key.Enter);
        var advert = game.WaitFor("AdvertDialog").GetComponent<AdvertDialog>()!;
        game.Step(advert.seconds + 0.1f);
        Assert.That(Current.Player.HasBuff(GlobalConfig.BUFF_ID_NO_ENERGY));

        game.Tap(advert.collectBtn.SceneObject);
        game.WaitForServer().Step(0.5f);
        Assert.That(Current.Player.HasBuff(GlobalConfig.BUFF_ID_NO_ENERGY), Is.False);
        Assert.That((Current.Account.diamond, Time.Scale), Is.EqualTo((100, 1f)));
    }

    [Test]
    public void In_the_story_the_settings_dont_save_and_lead_back_to_the_survival_game()
    {
        game.Agree();
        GlobalConfig.GameMode = GlobalConfig.MODE_STORY;
        QBDialogManger.Instance.Open<SettingDialog>();
        game.Step(0.4f);
        var dialog = game.Find<SettingDialog>("SettingDialog");
        Assert.That((dialog.saveBtn.IsActive, dialog.homeBtn.interactable, dialog.AutoAttack.IsActive), Is.EqualTo((false, true, true)));

        dialog.OnClickGoHomeBtn();
        game.WaitUntil(() => dialog == null, "The title");
        Assert.That(GlobalConfig.IsSurvival);
    }

    [Test]
    public void The_quick_way_home_is_paid_with_the_body_or_else_with_diamonds([Values] bool isTooWeak)
    {
        game.NewRun().Owning(diamonds: 300).EnterWithHud();
        if (isTooWeak) (Current.Vitals.currentBlood, Current.Vitals.currentHungry) = (5, 0);
        var energy = Current.Vitals.currentEnergy;

        game.Press(Key.H);
        game.Step(0.4f);
        var priceForTheBody = game.Find<NewTipUI>("NewTipUI").tipItems2;
        Assert.That(priceForTheBody.IsActive, Is.Not.EqualTo(isTooWeak), "who is carried pays nothing with the body");
        game.Press(Key.Enter);
        game.WaitUntilAtHome();

        Assert.That(Current.Account.diamond < 300, Is.EqualTo(isTooWeak));
        Assert.That(Current.Vitals.currentEnergy < energy, Is.Not.EqualTo(isTooWeak));
        Assert.That(SceneObject.FindActive("BackHomeBtn"), Is.Null);
    }

    [Test]
    public void The_settings_switch_the_music_and_save_on_the_way_to_the_title()
    {
        game.NewRun().EnterWithHud();
        foreach (var key in new[] { Key.Escape, Key.M, Key.T, Key.Enter })
        {
            game.Press(key);
            game.Step(0.4f);
        }
        game.WaitFor("Title/Menu/Game/Begin");
        game.RestartAfterCrash();

        Assert.That((Current.Account.isPlaySound, Current.Account.isPlayFX), Is.EqualTo((false, true)));
    }
}
