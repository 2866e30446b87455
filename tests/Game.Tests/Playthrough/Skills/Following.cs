using static KeepTheLamp.Tests.Playthrough.Sight;

namespace KeepTheLamp.Tests.Playthrough;

/// <summary>Lets the guide lead it through the first places of the story mode.</summary>
public static class Following
{
    /// <summary>Points at the button that leaves the first place.</summary>
    private const int WayOn = 37;

    private static GuideMgr Guide => GuideMgr.Instance;

    private static GuideInfo? Step => GuideConfig.Instance.GetGuideInfoById(Guide.CurGuideId);

    private static bool IsInFight => Scenes.Current == GlobalConfig.SCENE_GAME;

    /// <summary>The guide's next word is in a place that is still to be won.</summary>
    private static bool WaitsForFight =>
        Step is not { Kind: GuideType.Click } step || CombatMgr.Instance.HightMapIndex + 1 < step.chapter;

    /// <summary>From the title to the prologue, or to the home and past the offers that greet it there.</summary>
    public static void BeginStory(this Bot bot)
    {
        if (!GameVariable.AgreeAgreement) bot.Tap("Title/Menu/Notices/Agree");
        bot.Tap("Title/Menu/Game/Story");
        if (IsOpen(nameof(ActivityListUI))) bot.Press(Key.Escape);
    }

    /// <summary>
    /// At home it taps nothing but what is pointed at, and is stuck where the pointer fails to come. It acts on its own only
    /// where the guide waits: it listens to talks and wins the next place.
    /// </summary>
    /// <param name="until">Without it, to the guide's end.</param>
    public static void FollowGuide(this Bot bot, Func<bool>? until = null, bool byKeys = false)
    {
        while (!Guide.allFinished && until?.Invoke() != true)
        {
            if (Guide.PointsAt != null && Step!.Kind == GuideType.Click) bot.Obey(Guide.PointsAt, byKeys);
            else if (IsOpen(nameof(GameTalkUI)) || IsOpen(nameof(OpenningUI))) bot.Press(Key.Enter);
            else if (IsOpen(nameof(LoadingUI))) bot.Wait();
            else if (IsInFight) bot.Fight();
            else if (WaitsForFight) bot.GoToNextPlace();
            else bot.Wait();
        }
        // The last step opens the offers.
        if (Guide.allFinished && IsOpen(nameof(ActivityListUI))) bot.Press(Key.Escape);
    }

    private static void Obey(this Bot bot, SceneObject target, bool byKeys)
    {
        bot.Note($"step {Guide.CurGuideId}: {target.Name}");
        if (byKeys) bot.Press(All<GuideItem>().Single().keyCap.fixedKey);
        else bot.Tap(target);
    }

    /// <summary>A piece of the fight, or of the way home from it.</summary>
    private static void Fight(this Bot bot)
    {
        if (!Questing.IsDecided) bot.ListenOrWin();
        else if (TopWindow != null) bot.Press(GlobalConfig.JustLost ? Key.Escape : Key.Enter);
        else if (SceneObject.FindActive("Top/GoWinBtn") != null && Guide.CurGuideId != WayOn) bot.Press(Key.Enter);
        else bot.Wait();
    }

    private static void ListenOrWin(this Bot bot)
    {
        bot.WaitUpTo(1, () => Guide.PointsAt != null);
        if (Guide.PointsAt == null || Step!.Kind != GuideType.AutoFinish) bot.WinPlace();
        else bot.FightWhoIsNear();
    }

    private static void GoToNextPlace(this Bot bot)
    {
        if (TopWindow == null || IsOpen(nameof(ReadyFightUI)) || IsOpen(nameof(PreWarTipsUI))) bot.Press(Key.Enter);
        else bot.Press(Key.Escape);
    }
}
