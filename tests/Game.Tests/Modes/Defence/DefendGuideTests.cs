using KeepTheLamp.Tests.Progression;

namespace KeepTheLamp.Tests.Modes.Defence;

public sealed class DefendGuideTests : LoggedInTest
{
    private const int LevelWithGong = 3;

    private static bool IsTalking => QBDialogManger.Instance.CheckDialogIsOpen(nameof(GameTalkDialog));

    [ScreenState]
    public static void ComicUI(LoggedInGame game)
    {
        game.NewRun().EnterSafeHouse();
        DefendGuideMgr.Instance.TryActiveGuide(DefendGuideEntryType.HouseUpgradeAfterTalk, LevelWithGong);
        for (var picture = 1; picture < 3; picture++)
        {
            game.Step(0.6f);
            game.Tap("ComicUI/NextBtn");
        }
        game.Step(0.6f);
    }

    [Test]
    public void A_guide_goes_from_step_to_step_and_never_comes_again()
    {
        ComicUI(game);
        game.Press(Key.Enter);
        game.Step(0.5f);
        Assert.That(IsTalking, Is.True);

        game.Listen();
        game.CloseAndContinue();
        Assert.That(DefendGuideMgr.Instance.TryGetStartID(DefendGuideEntryType.HouseUpgradeAfterTalk, $"{LevelWithGong}"), Is.Zero);
    }

    [Test]
    public void A_guide_that_waits_for_the_next_building_starts_there()
    {
        game.NewRun().EnterSafeHouse();
        DefendGuideMgr.Instance.AddChangerSceneGuide(DefendGuideEntryType.SkillUnLock, SkillIds.OneOfThem);
        DefendGuideMgr.Instance.AddChangerSceneGuide(DefendGuideEntryType.SkillUnLock, "no such skill");
        game.Step(1f);
        Assert.That(IsTalking, Is.False);

        game.EnterEmptyRoom();
        Assert.That(IsTalking, Is.True);
    }
}
