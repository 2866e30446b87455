using static KeepTheLamp.Tests.Playthrough.Sight;

namespace KeepTheLamp.Tests.Playthrough;

/// <summary>Follows the guide through the first places of the story mode.</summary>
public static class Following
{
    /// <summary>The step of the guide that points at the button to leave the first place.</summary>
    private const int WayOn = 37;

    private static GuideMgr Guide => GuideMgr.Instance;

    private static GuideInfo? Step => GuideConfig.Instance.GetGuideInfoById(Guide.CurGuideId);

    private static bool IsInFight => Scenes.Current == GlobalConfig.SCENE_GAME;

    /// <summary>Whether the guide goes on only in the next fight.</summary>
    private static bool WaitsForFight =>
        Step is not { Kind: GuideType.Click } step || CombatMgr.Instance.HightMapIndex + 1 < step.chapter;

    /// <summary>Enters the story mode from the title. It leads to the opening, or to the home screen, where offers are closed.</summary>
    public static void BeginStory(this Bot bot)
    {
        if (!GameVariable.AgreeAgreement) bot.Tap("Title/Menu/Notices/Agree");
        bot.Tap("Title/Menu/Game/Story");
        if (IsOpen(nameof(ActivityListUI))) bot.Press(Key.Escape);
    }

    /// <summary>
    /// At home, the bot taps only what the guide points at, and fails if the pointer doesn't come. It acts on its own only
    /// where the guide waits: it listens to talks and wins the next place.
    /// </summary>
    /// <param name="until">When to stop; null for the end of the guide.</param>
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
        // The last step opens the screen of offers.
        if (Guide.allFinished && IsOpen(nameof(ActivityListUI))) bot.Press(Key.Escape);
    }

    private static void Obey(this Bot bot, SceneObject target, bool byKeys)
    {
        bot.Note($"step {Guide.CurGuideId}: {target.Name}");
        if (byKeys) bot.Press(All<GuideItem>().Single().keyCap.fixedKey);
        else bot.Tap(target);
    }

    /// <summary>Plays a part of the fight, or of the way home from it.</summary>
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
