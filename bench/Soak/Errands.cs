/*
 * Chooses the bot's next errand from what is on the screen at that moment. DoNext makes one
 * decision a call and takes the first case that fits: guide, window, title, the way to the title,
 * then the place where the player is. Sitting calls it again and again and may break off an errand
 * with an exception, so no plan is kept between calls. Only the wishes WantsStory and WantsTitle
 * last, and Sitting sets them.
 */
using KeepTheLamp.Tests.Playthrough;
using static KeepTheLamp.Tests.Playthrough.Sight;

namespace KeepTheLamp.Bench.Soak;

/// <summary>What the bot does next, wherever the monkey has left it.</summary>
internal sealed class Errands(Bot bot, Monkey monkey, Random random)
{
    private const string Menu = "Title/Menu/Game/";
    private const int FirstHouseWithCannons = 3;

    /// <summary>
    /// The title and the story's home share one scene, so the active objects tell them apart.
    /// </summary>
    public static bool IsAtTitle => Scenes.Current == GlobalConfig.SCENE_WELCOME && SceneObject.FindActive(Menu + "Begin") != null;

    public static bool IsAtStoryHome =>
        Scenes.Current == GlobalConfig.SCENE_WELCOME && SceneObject.FindActive("SetUpSceneUI/Bottom") != null;

    private static bool IsAtHome => Scenes.Current == GlobalConfig.SCENE_MAIN && Map.CurrentEnterBuildVo is { isSetAsSafeHouse: true };

    /// <summary>
    /// Four things must hold: the scene has an entry to the defence, the run allows it, the house
    /// is at level 3 or above, and its workshop is not broken.
    /// </summary>
    private static bool IsNightDue => All<DefendEntryStuff>().Count > 0 && Run.CheckShowDefendEntry()
        && PrestigeItemMgr.Instance is { HouseLevel: >= FirstHouseWithCannons } house && house.CheckWorkShopNotBroken();

    private static bool HasAllParts => GameLogicUtils.IsCanEnterFinalScene();

    /// <summary>
    /// Only a guide that waits for a click counts. If its id has no entry, the comparison with null
    /// gives false.
    /// </summary>
    private static bool IsLedByGuide => GuideMgr.Instance.PointsAt != null && IsInReach(GuideMgr.Instance.PointsAt)
        && GuideConfig.Instance.GetGuideInfoById(GuideMgr.Instance.CurGuideId)?.Kind == GuideType.Click;

    public bool WantsStory { get; set; }

    /// <summary>The bot makes for the title, and waits there.</summary>
    public bool WantsTitle { get; set; }

    public void DoNext()
    {
        bot.Wait();
        // Outside the welcome scene the mode of the game is compared with the wish. Within it only
        // the story's home can be wrong, when survival is wanted; the title serves both modes.
        var isInOtherMode = Scenes.Current != GlobalConfig.SCENE_WELCOME
            ? WantsStory != GlobalConfig.IsStoryMode
            : IsAtStoryHome && !WantsStory;
        // The order of these cases matters: a window is answered before anything behind it is
        // tried. One time in ten the guide is ignored and the cases below decide. If TryGoToTitle
        // returns false, the chain goes on, and the bot plays where it is.
        if (IsLedByGuide && random.Next(10) > 0) bot.FollowGuide(until: () => !IsLedByGuide, byKeys: random.Next(2) == 0);
        else if (TopWindow is { } window) Answer(window);
        else if (IsAtTitle) LeaveTitle();
        else if ((WantsTitle || isInOtherMode) && TryGoToTitle()) return;
        else if (IsAtStoryHome) LeaveStoryHome();
        else if (IsOnMap) Travel();
        else if (IsOnFoot) PlayOnFoot();
        else monkey.TapControl();
    }

    private void Answer(SceneObject window)
    {
        // The two named dialogs are left to the bot. For others, a tap, Enter and Escape each have
        // a chance of one in three. Escape can't quit the game here, since Monkey.WouldQuit
        // refuses it only when no window is open.
        bot.Note($"answers {window.Name}");
        if (window.Name is nameof(NamingUI) or DialogConfig.SearchChestDialog) bot.AnswerDialogs();
        else if (random.Next(3) == 0) monkey.TapControl();
        else monkey.Press(random.Next(2) == 0 ? Key.Enter : Key.Escape);
        bot.Wait(0.4f);
    }

    private void LeaveTitle()
    {
        // Starting a game here would undo the way that GoToTitle in Sitting has just made.
        if (WantsTitle) return;
        // The agreement comes before all else. After that the language and the doors get a quarter
        // of the calls each, and half start a game: 3/4 of the calls pass the first draw, and 2/3
        // of those the second.
        if (!GameVariable.AgreeAgreement) bot.Tap("Title/Menu/Notices/Agree");
        else if (random.Next(4) == 0) ChangeLanguage();
        else if (random.Next(3) == 0) TryDoorsOfTitle();
        else bot.Tap(Menu + (WantsStory ? "Story" : "Begin"));
        bot.Wait(1);
    }

    private void TryDoorsOfTitle()
    {
        bot.Note("tries the title's doors");
        // A tap may lead away from the title, so this is checked before each one. The draw can
        // also be 0, which means no taps.
        for (var taps = random.Next(60); taps > 0 && IsAtTitle; taps--) monkey.Browse();
    }

    private void ChangeLanguage()
    {
        bot.Note("changes the language");
        bot.Tap(Menu + "Language");
        if (TopWindow?.GetComponent<SwithLanguageDialog>() is not { } dialog) return;
        bot.Tap((Current.Account.language == GlobalConfig.I18N_EN ? dialog.chinese : dialog.english).SceneObject);
    }

    /// <returns>Whether the settings offer that here.</returns>
    private bool TryGoToTitle()
    {
        bot.Note("goes to the title");
        // Opens the settings, which lead to the title.
        if (IsAtStoryHome) bot.Press(Key.O);
        else bot.Press(Key.Escape);
        // The settings may open without an active home button. Then there is no way to the title
        // from here, and the window is closed again below.
        if (TopWindow?.GetComponent<SettingDialog>() is { homeBtn.SceneObject.IsActive: true } settings)
        {
            bot.Tap(settings.homeBtn.SceneObject);
            // A window that is still open after the tap is answered with Enter.
            if (TopWindow != null) bot.Press(Key.Enter);
            bot.Wait(1);
            return true;
        }
        // Closes what the key has opened, so that DoNext can go on with the place itself.
        if (TopWindow != null) bot.Press(Key.Escape);
        return false;
    }

    private void LeaveStoryHome()
    {
        bot.Note("looks round the story's home");
        if (random.Next(3) > 0) monkey.Browse();
        else
        {
            bot.Press(Key.E);
            bot.Press(Key.Enter);
        }
        for (var taps = random.Next(25); taps > 0 && TopWindow != null; taps--) monkey.Browse();
        bot.Wait(0.5f);
    }

    private void Travel()
    {
        // The building of the final boss is left out, so that a random journey doesn't end there.
        // The twelve with the fewest steps remain.
        var near = Map.allBuildingVoList.Where(building => building.metaBuildingType != BigMapLogicManger.FINAL_BOSS_BUILDING_META_ID)
            .OrderBy(Travelling.StepsTo).Take(12).ToList();
        // The airport goes first once all parts are there, until the game is finished. Otherwise
        // one journey in four leads home, if there is a safe house.
        if (HasAllParts && !GameVariable.FinishGame) bot.GoToAirport();
        else bot.TravelTo(random.Next(4) == 0 && Map.SafeHouse is { } home ? home : near[random.Next(near.Count)]);
    }

    private void PlayOnFoot()
    {
        if (GlobalConfig.IsStoryMode) FightForPlace();
        else if (Scenes.Current == GlobalConfig.SCENE_DEFENCE) SpendNight();
        else if (Scenes.Current == GlobalConfig.SCENE_AIRPORT) HoldAirport();
        else if (IsAtHome) KeepHouse();
        else Loot();
    }

    private void FightForPlace()
    {
        if (Questing.IsDecided) monkey.TapControl();
        else bot.WinPlace();
    }

    private void SpendNight()
    {
        bot.Defend();
        bot.GoToBed();
    }

    private void HoldAirport()
    {
        // Each call takes one step and reads the state anew, so an interrupted bot takes up the
        // fight where it stands.
        if (!HasAllParts) bot.Leave();
        else if (!VoManger.instance.blackBoard.isDuringFinalFight) bot.ThrowTheSwitch();
        else bot.HoldTheRunway();
    }

    private void Loot()
    {
        bot.ClearBuilding();
        bot.MeetEverybody();
        bot.Leave();
    }

    private void KeepHouse()
    {
        // Ways out are not things to try, as leaving is a choice of its own below.
        var things = All<Component>().FindAll(thing => thing is IInteractiveable and not (SceneExitSign or SceneLift or SceneDoorStuff));
        // Single throws unless the scene has exactly one OldManStuff. Sitting would then report a
        // stall.
        if (GameVariable.FinishGame && random.Next(2) == 0) Try(All<OldManStuff>().Single());
        else if (IsNightDue && random.Next(2) == 0) bot.BangTheGong();
        else if (random.Next(4) == 0 || things.Count == 0) bot.Leave();
        else Try(things[random.Next(things.Count)]);
    }

    /// <summary>Uses a thing, and lets the monkey play with the window that it opens.</summary>
    private void Try(Component thing)
    {
        bot.Note($"tries {thing.SceneObject.Name}");
        bot.WalkTo(thing);
        if (thing != null) bot.Click(thing, until: () => false);
        for (var taps = random.Next(20); taps > 0 && TopWindow != null; taps--) monkey.Browse();
    }
}
