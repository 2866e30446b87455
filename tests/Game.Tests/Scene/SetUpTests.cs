/*
 * Covers what is set up or charged when the hero changes places: buffs, the effect of rebirth, the
 * garden at home and the price of the way across the map. The last test never starts a run and so
 * takes place on the title. The others start one and compare the player's state before and after a
 * move or a jump in time.
 */
namespace KeepTheLamp.Tests.Scene;

public sealed class SetUpTests : LoggedInTest
{
    [Test]
    public void The_buffs_of_the_first_days_end_with_them_and_one_stays_at_home()
    {
        game.NewRun().EnterSafeHouse();
        Assert.That(Current.Player.HasBuff(GlobalConfig.BUFF_SAVE_HOUSE), Is.True);
        // The end is given in seconds from the start of the run, here three full days.
        Assert.That(Current.Player.GetBuffVoByID(GlobalConfig.BUFF_GLOBAL)?.finishTime, Is.EqualTo(3 * GameDateTime.DAY_SECOND));

        game.Enter(GlobalConfig.SCENE_MAP);
        Assert.That((Current.Player.HasBuff(GlobalConfig.BUFF_SAVE_HOUSE), Current.Player.HasBuff(GlobalConfig.BUFF_GLOBAL)),
            Is.EqualTo((false, true)));

        game.EnterSafeHouse();
        // Nine days lead well past the end of the first buff. After the step the other one is gone
        // too, although the hero is still at home.
        Current.Run.date.AddSecond(9 * GameDateTime.DAY_SECOND);
        game.Step(1.5f);
        Assert.That((Current.Player.HasBuff(GlobalConfig.BUFF_SAVE_HOUSE), Current.Player.HasBuff(GlobalConfig.BUFF_GLOBAL)),
            Is.EqualTo((false, false)));
    }

    [Test]
    public void Rebirth_is_celebrated_at_home_only()
    {
        game.NewRun();
        Current.Player.JustReborn = true;

        game.EnterEmptyRoom();
        // The flag has to survive other rooms, because coming home is what uses it up.
        Assert.That(Current.Player.JustReborn, Is.True);

        game.EnterSafeHouse();
        Assert.That((Current.Player.JustReborn, Current.Player.PlayerEntity!.Find("UITX_fuhuo") != null), Is.EqualTo((false, true)));
    }

    [Test]
    public void The_garden_at_home_is_laid_out_once_however_often_the_house_is_built()
    {
        game.NewRun().EnterSafeHouse();
        game.Find("BuildingStart").DestroyChildren();

        // Builds a second time in the scene that EnterSafeHouse has already built. The ends
        // checked below must be where a single garden leaves them.
        SceneGeneratorFacade.instance.GenerateBuildingFromVo();

        Assert.That(CameraFollow.Main!.left, Is.EqualTo(-195.7f).Within(0.01));
        Assert.That(Modes.Defence.Nights.RightEndOfHouse, Is.EqualTo(SceneMgr.Instance.EndPos));
    }

    /// <summary>
    /// Four tiles cost 10 hunger, 20 energy and 120 minutes. With only 3 hunger, 7 are missing; at
    /// 2.5 for each tile they are rounded up to 2 + 3 + 3 = 8 blood. With just 8 blood that would
    /// leave nothing, so the move is refused and nothing changes.
    /// </summary>
    [TestCase(100, 20, ExpectedResult = "100 10 80 120", TestName = "With food in him the way home costs no blood")]
    [TestCase(100, 3, ExpectedResult = "92 0 80 120", TestName = "What is missing is paid in blood, rounded up for each tile")]
    [TestCase(8, 3, ExpectedResult = "8 3 100 0", TestName = "It never costs the last drop")]
    public string Four_tiles_home(int blood, int hunger)
    {
        game.NewRun();
        var (rates, body, date) = (MetaDifficultyConfig.instance.CurDiffInfo, Current.Vitals, Current.Run.date);
        (rates.Actor_Hunger_map, rates.Actor_Stamina_map, rates.Actor_HP_map) = (0.25f, 0.5f, 1);
        (body.currentBlood, body.currentHungry, body.currentEnergy) = (blood, hunger, 100);
        var start = date.secondFromStart;

        // The result is true when the move is refused, which happens only in the case with 8
        // blood.
        Assert.That(Tools.Instance.PlayerMoveToNextTile(upPercent: 2, step: 4), Is.EqualTo(blood == 8));

        return $"{body.currentBlood} {body.currentHungry} {body.currentEnergy} {(date.secondFromStart - start) / 60}";
    }

    [Test]
    public void Escape_on_the_title_asks_before_quitting_and_takes_the_question_back()
    {
        game.Press(Key.Escape);
        game.Step(0.5f);
        Assert.That(game.Find<Text>("CommonMsgDialog/Msg").text, Does.StartWith("Stop playing?"));

        game.Press(Key.Escape);
        game.Step(0.5f);
        Assert.That(QBDialogManger.Instance.GetOpenUICount(), Is.Zero);
    }
}
