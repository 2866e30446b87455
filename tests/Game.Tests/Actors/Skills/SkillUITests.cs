using KeepTheLamp.Tests.Playthrough;

namespace KeepTheLamp.Tests.Actors.Skills;

public sealed class SkillUITests : LoggedInTest
{
    private static SkillUI Shown => UIMgr.Instance.GetOpen<SkillUI>()!;

    [ScreenState]
    public static void SkillUI(LoggedInGame game)
    {
        Open(game.NewRun().OnDay(8).Owning(coins: 300, diamonds: 5).EnterSafeHouse());
        game.Tap("Viewport/Content/Skill04");
        Pay(game);
        Pay(game);
        game.Step(4);
    }

    [ScreenState]
    public static void SkillUI_earned(LoggedInGame game)
    {
        game.NewRun().OnDay(8);
        SkillDataMgr.Instance.RequestUnlockSkillFree([SkillIds.OneOfThem]);
        Open(game.WaitForServer().EnterSafeHouse());
        game.Press(Key.Digit2);
    }

    [ScreenState]
    public static void SkillUI_not_earned_yet(LoggedInGame game)
    {
        Open(game.NewRun().OnDay(8).EnterSafeHouse());
        game.Press(Key.Digit2);
    }

    [ScreenState]
    public static void SkillBtn_glowing(LoggedInGame game)
    {
        game.NewRun().OnDay(8).EnterSafeHouse();
        DelegateMgr.Instance.onDefendGuideBrocast.Send(DefendGuideBrocastType.SkillBtn, true, 0);
    }

    [Test]
    public void A_page_without_skills_selects_nothing()
    {
        foreach (var info in NewSkillConfig.Instance.AllSkill) info.type = NewSkillConfig.Instance.NewSkill[0].type;
        Open(game.NewRun().OnDay(8).EnterSafeHouse());
        game.Press(Key.Digit2);
        DelegateMgr.Instance.onSkillDataUpdate.Send();

        Assert.That(Shown.detailPanel.IsActive, Is.False);
    }

    [Test]
    public void The_button_that_glows_opens_at_the_first_press()
    {
        SkillBtn_glowing(game);
        game.Tap("SkillBtn");
        Assert.That(UIMgr.Instance.CheckUIIsOpen(nameof(SkillUI)));
    }

    [TestCase(Key.C)]
    [TestCase(Key.V)]
    public void Every_skill_takes_the_price_that_it_shows_and_is_kept(Key money)
    {
        game.NewRun().OnDay(8).Owning(coins: 2000, diamonds: 2000);
        SkillDataMgr.Instance.RequestUnlockSkillFree([SkillIds.OneOfThem, SkillIds.StairLegs]);
        Open(game.WaitForServer().EnterSafeHouse());
        var skills = NewSkillConfig.Instance.AllSkill.Where(info => info.maxLv > 1).Select(info => new SkillState(info)).ToList();
        foreach (var skill in skills.SelectMany(skill => new[] { skill, skill }))
        {
            Shown.OnClickItem(skill);
            game.Step();
            game.Press(money);
            var (coins, diamonds, level, price) =
                (Current.Account.coins, Current.Account.diamond, skill.Level, int.Parse(Shown.costNumTxt.text));
            Pay(game);
            Assert.That((coins - Current.Account.coins, diamonds - Current.Account.diamond),
                Is.EqualTo(money == Key.C ? (price, 0) : (0, price)), skill.Name);
            Assert.That(skill.Level, Is.EqualTo(level + 1), skill.Name);
        }

        var before = (Current.Account.coins, Current.Account.diamond, skills.Sum(skill => skill.Level));
        game.CloseAndContinue();
        Assert.That((Current.Account.coins, Current.Account.diamond, skills.Sum(skill => skill.Level)), Is.EqualTo(before));
    }

    [Test]
    public void The_purse_and_then_the_day_put_an_end_to_learning()
    {
        const int firstSixLevels = 15 + 20 + 25 + 30 + 35 + 40;
        Open(game.NewRun().OnDay(8).Owning(coins: firstSixLevels).EnterSafeHouse());
        game.Tap("Viewport/Content/Skill03");
        for (var press = 0; press < 7; press++) Pay(game);
        Assert.That((Shown.lvTxt.text, Current.Account.coins, Shown.payPanel.IsActive), Is.EqualTo(("6/6", 0, false)));
        Assert.That(Shown.unlockConditionTxt.text, Does.Contain("11"));

        game.OnDay(11).Tap("Viewport/Content/Skill03");
        Assert.That((Shown.lvTxt.text, Shown.payPanel.IsActive, Shown.payBtn.interactable), Is.EqualTo(("6/9", true, false)));
    }

    [Test]
    public void The_button_comes_with_the_eighth_day_and_the_old_man_speaks_of_it_once()
    {
        game.TellsOfSkills = true;
        var bot = new Bot(game.NewRun().OnDay(7).Owning(coins: 15).EnterSafeHouse());
        Assert.That(bot.Learn(SkillIds.CleanPlate), Is.False);

        game.OnDay(8).Step(1);
        bot.AnswerDialogs();
        bot.Wait(1);
        Assert.That(game.Find("SkillBtn/Halo").IsActive);
        Assert.That(bot.Learn(SkillIds.CleanPlate));
        Assert.That(DefendGuideMgr.Instance.TryGetStartID(DefendGuideEntryType.SkillBtnUnlock, "0"), Is.Zero);
    }

    [Test]
    public void The_eyes_are_explained_at_home_from_the_second_week_on_and_only_once()
    {
        var bot = new Bot(game.NewRun().OnDay(7).EnterSafeHouse());
        SkillDataMgr.Instance.RequestUnlockSkillFree([SkillIds.LamplightersEyes]);
        game.WaitForServer().Step(1);
        bot.AnswerDialogs();
        Assert.That(TalkToCome(), Is.Not.Zero);

        game.OnDay(8).Step(1);
        bot.AnswerDialogs();
        Assert.That(TalkToCome(), Is.Zero);

        static int TalkToCome() => DefendGuideMgr.Instance.TryGetStartID(DefendGuideEntryType.SkillUnLock, SkillIds.LamplightersEyes);
    }

    private static void Open(LoggedInGame game)
    {
        game.Step(1);
        game.Press(Key.K);
        game.Step(0.4f);
    }

    private static void Pay(LoggedInGame game)
    {
        game.Step();
        game.Press(Key.E);
        game.WaitForServer().Step(0.1f);
    }
}
