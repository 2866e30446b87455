using KeepTheLamp.Tests.Playthrough;
using static KeepTheLamp.Tests.Modes.Defence.Nights;
using static KeepTheLamp.Tests.Playthrough.Sight;

namespace KeepTheLamp.Tests.Modes.Defence;

public sealed class DefenceNightTests : LoggedInTest
{
    private static DFCheckPointInfo First => DefendConfig.Instance.checkpoint[0];

    private static (int Coins, int Goods, int Night) Gains =>
        (Current.Account.coins, Survivor.GetOwnItemNumByMetaId(First.award[0].metaID), Run.GetCurPassId());

    [Test]
    public void The_first_night_is_played_from_the_gong_to_the_morning_after()
    {
        game.BeforeNight(1, isGuided: true).EnterSafeHouse();
        var (bot, day) = (new Bot(game), Run.date.day);
        bot.BangTheGong();
        bot.Defend();
        Assert.That((Night.IsWin, Night.GetStatisticsData().KillCount, Time.Scale), Is.EqualTo((true, 27, 0f)));

        bot.GoToBed();
        bot.WaitUpTo(3, () => TopWindow != null);
        bot.AnswerDialogs();
        Assert.That((Run.date.day, Run.GetCurPassId(), GlobalConfig.IsSurvival, Time.Scale), Is.EqualTo((day + 1, 2, true, 1f)));
        Assert.That(VoManger.instance.roundVo.defendGuideFinishList, Is.SupersetOf(new[] { 201, 301 }), "the tour, and the word after it");
    }

    [Test]
    public void Without_cannons_the_house_falls_and_he_wakes_as_tired_as_he_was()
    {
        game.BeforeNight(7, hasCannons: false);
        Vitals.currentBlood = 77;
        game.EnterNight();
        var (bot, day) = (new Bot(game), Run.date.day);
        bot.Defend(carries: false);
        bot.GoToBed();

        Assert.That((Night.IsWin, Run.GetCurPassId(), Run.date.day, Vitals.currentBlood), Is.EqualTo((false, 7, day, 77)));
        Assert.That(PrestigeItemMgr.Instance.CheckWorkShopNotBroken(), Is.False);
    }

    [Test]
    public void The_screens_at_home_tell_what_house_and_cannon_are_worth_at_night([Values(3, 10)] int level)
    {
        game.BeforeNight(1).LivingAtLevel(level).EnterSafeHouse();
        var health = UIMgr.Instance.Open<SafeHouseInfoUI>().durabilityTxt.text;
        var cannon = UIMgr.Instance.Open<CannonUpgradeUI>();
        cannon.SetIndexId(1);
        var damage = cannon.values.AttackTxt.text.Split()[0];

        game.EnterNight();
        Night.GetSafeHouseHp(out _, out var total);
        var fired = Night.PlatForms[1].GetComponent<SafeHouseWeaponPlatform>()!.weaponStuff!.weaponInfo;
        game.WaitUntil(() => fired.damage > 0, "The first shot");
        Assert.That((health, damage), Is.EqualTo(($"{total}", $"{fired.damage}")));
    }

    [Test]
    public void A_victory_is_paid_once_although_the_game_is_closed_on_the_result()
    {
        game.BeforeNight(1, hasCannons: false);
        var before = Gains;
        var paid = (before.Coins + First.money[1].count, before.Goods + First.award[0].num, 2);
        game.EnterNight().WinTheNight().CloseAndContinue();
        Assert.That(Gains, Is.EqualTo(paid));

        game.CloseAndContinue();
        Assert.That(Gains, Is.EqualTo(paid));
    }

    [Test]
    public void A_house_that_nobody_touched_has_no_harm_in_the_result()
    {
        game.BeforeNight(1, hasCannons: false).EnterNight().WinTheNight().WaitFor(nameof(DefendFinishUI));

        var harm = All<FinishInfoIcon>().Single(figure => figure.infoType == FinishInfoIcon.InfoType.Broke);
        Assert.That(harm.valueTxt.text, Is.EqualTo("0%"));
    }

    [Test]
    public void Who_closes_the_game_on_a_victory_still_sleeps_through_one_day()
    {
        game.BeforeNight(1, hasCannons: false);
        var day = Run.date.day;
        game.EnterNight().WinTheNight().CloseAndContinue();
        Assert.That(Run.date.day, Is.EqualTo(day + 1));

        game.CloseAndContinue();
        Assert.That(Run.date.day, Is.EqualTo(day + 1));
    }

    [Test]
    public void A_save_in_the_middle_of_a_night_holds_no_borrowed_strength()
    {
        game.BeforeNight(1);
        (Vitals.currentBlood, Vitals.currentHungry, Vitals.currentEnergy) = (50, 60, 70);
        game.EnterNight();
        Assert.That(Vitals.currentBlood, Is.EqualTo(Vitals.maxBlood));

        VoManger.instance.Save();
        game.Step(0.5f);
        game.RestartAfterCrash();
        Assert.That((Vitals.currentBlood, Vitals.currentHungry, Vitals.currentEnergy), Is.EqualTo((50, 60, 70)));
    }

    [Test]
    public void One_who_gets_upstairs_finds_his_way_down()
    {
        game.BeforeNight(1, hasCannons: false).EnterNight().Step(1f);
        var climber = Enemies.First().Transform;
        climber.Position = Nights.LeftEndOfHouse + new Vector2(8, GlobalConfig.SCENE_ROOM_HEIGHT + 0.4f);

        game.WaitUntil(() => !Night.IsUpstairs(climber.Position), "His coming down");
    }

    [Test]
    public void Leaving_kills_everybody_but_wins_nothing()
    {
        game.BeforeNight(1).EnterNight().Step(1f);
        Night.FinishSpawning();
        Night.ExitDFGame();
        game.Step(8f);

        Assert.That((Scenes.Current, Run.GetCurPassId(), Time.Scale), Is.EqualTo((GlobalConfig.SCENE_MAIN, 1, 1f)));
    }

    [Test]
    public void The_reserve_is_touched_only_when_every_part_is_down()
    {
        game.BeforeNight(1).EnterNight();
        var (parts, crushing) = (All<SceneGameSceneStuff>(), new HitInfoData { attackValue = 9999 });
        foreach (var part in parts.Skip(1)) part.OnReceiveHitInfo(crushing);
        Night.SceneStuffsReceiveHitRandom(crushing);
        parts[0].OnReceiveHitInfo(crushing);
        Night.GetSafeHouseHp(out var left, out _);
        Assert.That((left, Time.Scale), Is.EqualTo(((int)Night.GetCurrentSafeInfo()!.Pool_HP, 1f)));

        Night.SceneStuffsReceiveHitRandom(crushing);
        Assert.That(Time.Scale, Is.LessThan(0.2f));
        game.Step(5f);
        Assert.That((Night.IsFinish, Night.IsWin, Night.GetStatisticsData().houseBroke), Is.EqualTo((true, false, 0f)));
    }

    [Test]
    public void Gong_calls_out_from_the_day_on_which_the_night_is_due()
    {
        game.BeforeNight(2);
        Run.lastDefendDay = Run.date.day;
        game.EnterSafeHouse();
        var gong = All<DefendEntryStuff>().Single();
        Assert.That((gong.talkItem.IsActive, gong.spriteRenderer.image), Is.EqualTo((false, gong.faceSprites[0])));

        Run.date.AddSecond(DefendConfig.Instance.checkpoint[1].open_time * GameDateTime.DAY_SECOND);
        game.Step();
        Assert.That((gong.talkItem.IsActive, gong.spriteRenderer.image), Is.EqualTo((true, gong.faceSprites[1])));
    }
}
