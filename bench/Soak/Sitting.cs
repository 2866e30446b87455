/*
 * Plays one account for a given time, in turns of the bot and disturbances by the monkey.
 * AfterFrame is called through game.Stepped; it counts the time, draws, reports errors, and ends a
 * turn of the bot by throwing from within its deed. LetBotPlay arms this through turnEnd and
 * sceneOfTurn, catches the exception, and either lets the bot decide afresh or looks for a way on.
 * Play goes through all this in spells, while Try puts the monkey alone before a single screen.
 */
using KeepTheLamp.Tests;
using KeepTheLamp.Tests.Playthrough;
using KeepTheLamp.Tests.ScreenCheck;

namespace KeepTheLamp.Bench.Soak;

/// <summary>One account. The bot plays on it, is interrupted at any frame, and has to go on from whatever has happened meanwhile.</summary>
internal sealed class Sitting : IDisposable
{
    /// <summary>
    /// All times are counted in frames, sixty to a second of play, and have nothing to do with how
    /// long the computer takes.
    /// </summary>
    private const int Second = 60, Minute = 60 * Second, Hour = 60 * Minute;
    private const int FramesBetweenPictures = 8 * Second, FramesOnEachScreen = 10 * Second;
    /// <summary>
    /// Progress counts the stalls of the last ten minutes only.
    /// </summary>
    private const int MostStalls = 3, LongestStandstill = 5 * Minute;

    private static readonly Vector2[] windowSizes =
        [new(1280, 720), new(1280, 800), new(1024, 768), new(1920, 1080), new(2560, 1080), new(960, 540), new(1111, 777)];

    private readonly int seed;
    private readonly Display display;
    private readonly Findings findings;
    private readonly MemoryWatch? memory;
    private readonly Random random;
    private readonly LoggedInGame game;
    private readonly Bot bot;
    private readonly Monkey monkey;
    private readonly Errands errands;
    private readonly SortedDictionary<string, int> framesIn = [];
    private Progress progress = new();
    /// <summary>
    /// While turnEnd is int.MaxValue no turn of the bot is running, and AfterFrame doesn't throw.
    /// </summary>
    private int frames, restarts, turnEnd = int.MaxValue;
    private string sceneOfTurn = "";

    /// <param name="memory">With it the game is never restarted.</param>
    public Sitting(int seed, Display display, Findings findings, MemoryWatch? memory)
    {
        (this.seed, this.display, this.findings, this.memory) = (seed, display, findings, memory);
        // Random takes no notice of a minus, but a seed with one is another sitting.
        random = new Random(Math.Abs(seed) * 2 + (seed < 0 ? 1 : 0));
        // An even seed plays in Chinese and an odd one in English, also below zero, where the
        // remainder is -1.
        game = new LoggedInGame(seed % 2 == 0 ? GlobalConfig.I18N_ZH : GlobalConfig.I18N_EN);
        bot = new Bot(game);
        monkey = new Monkey(game, bot, random, mayQuit: memory == null);
        errands = new Errands(bot, monkey, random);
    }

    public double Hours => (double)frames / Hour;

    public string Whereabouts =>
        $"seed {seed}, after {TimeSpan.FromSeconds(frames / Second)}, in {Scenes.Current}, {Sight.TopWindow?.Name}";

    public string LastSteps => bot.Diary.LastSteps;

    /// <summary>
    /// Can overshoot the hours a little, since they are checked only between turns.
    /// </summary>
    public void Play(double hours)
    {
        Dice.Seed(seed);
        game.Stepped += AfterFrame;
        game.ShowsNewPacks = game.TellsOfSkills = true;
        var isNewcomer = random.Next(3) == 0;
        // One in three is a newcomer with the guide. The others start in the story first, because
        // that head start restarts the game.
        if (isNewcomer) game.Guided().Restart();
        else HeadStarts.InStory(game, random);
        for (var spell = 0; Hours < hours; spell++)
        {
            errands.WantsStory = random.Next(5) < 2;
            // A newcomer keeps his own game for the first two spells. Otherwise three in four
            // survival spells begin with a head start.
            if (!errands.WantsStory && !(isNewcomer && spell < 2) && random.Next(4) > 0) GiveHeadStart();
            for (var end = frames + 15 * Minute; frames < end && Hours < hours;)
            {
                // One turn in five is long, 80 to 239 seconds; the others last 1 to 39.
                LetBotPlay(random.Next(5) == 0 ? random.Next(80, 240) : random.Next(1, 40));
                Disturb();
                if (!progress.HasMovedWithin(LongestStandstill)) GiveUp("Neither the bot nor the monkey gets anywhere");
            }
            if (memory != null && GoToTitle()) ReadMemory(memory);
        }
    }

    /// <summary>Only the monkey plays: the bot could not go on from every state that a test can set up.</summary>
    public void Try(ScreenState screen)
    {
        bot.Note($"is put before {screen.Name}");
        screen.Open(game);
        // Subscribed after the screen is open, so the frames that set it up don't count towards
        // the ten seconds.
        game.Stepped += AfterFrame;
        display.Draw();
        for (var end = frames + FramesOnEachScreen; frames < end && !App.IsQuitting;)
        {
            if (random.Next(2) == 0) monkey.Browse();
            else monkey.Act();
        }
        Input.ReleaseAll();
    }

    /// <summary>
    /// Places with less than a minute are left out, and the rest is rounded down: 5400 frames, or
    /// 90 seconds, show as 1.
    /// </summary>
    public override string ToString() =>
        $"Seed {seed}: {Hours:0.0} hours, {restarts} restarts, {monkey.Controls} controls tapped; minutes in "
        + string.Join(", ", framesIn.Where(scene => scene.Value >= Minute).Select(scene => $"{scene.Key} {scene.Value / Minute}"));

    public void Dispose() => game.Dispose();

    private void AfterFrame()
    {
        frames++;
        progress.Look();
        var place = Errands.IsAtStoryHome ? "StoryHome" : Scenes.Current;
        framesIn[place] = framesIn.GetValueOrDefault(place) + 1;
        game.Pass(TimeSpan.FromSeconds(1.0 / Second));
        // A window is looked for every 15 frames. Add comes last, so a name is recorded only when
        // a picture follows, and it gives true only the first time.
        var isNewWindow = frames % (Second / 4) == 0 && Sight.TopWindow is { } window && findings.WindowsSeen.Add(window.Name);
        if (isNewWindow || frames % FramesBetweenPictures == 0) display.Draw();
        // Comes before the throws below, so errors of the last frame of a turn are told as well.
        findings.TellErrors(this);
        if (turnEnd == int.MaxValue) return;
        if (frames >= turnEnd || App.IsQuitting) throw new TurnOver();
        if (Scenes.Current != sceneOfTurn) throw new SceneChanged();
    }

    /// <summary>Always with the same picture in the atlas and on the card: their ups and downs would hide a leak.</summary>
    private void ReadMemory(MemoryWatch watch)
    {
        // The first size is the same for each reading. Display makes a new surface if the size has
        // changed.
        App.ScreenSize = windowSizes[0];
        game.Step();
        Screen.EmptyAtlas();
        display.Draw();
        display.Draw();
        watch.Read(Hours);
    }

    private void GiveHeadStart()
    {
        // The head start itself happens while the text of the note is put together, and only if
        // the title was reached.
        if (GoToTitle()) bot.Note($"is given a head start to {HeadStarts.InSurvival(game, random)}");
    }

    private bool GoToTitle()
    {
        errands.WantsTitle = true;
        // Turns of about two minutes, for twenty minutes at most. The bot may have left a window
        // open over the title, so that doesn't count as being there.
        for (var end = frames + 20 * Minute; frames < end && !IsThere();) LetBotPlay(seconds: 120, until: IsThere);
        errands.WantsTitle = false;
        if (!IsThere()) findings.DeadEnd(this, "He can't get to the title");
        return IsThere();

        static bool IsThere() => Errands.IsAtTitle && Sight.TopWindow == null;
    }

    private void LetBotPlay(int seconds, Func<bool>? until = null)
    {
        // Up to 59 extra frames let the turn end at any point within a second.
        var end = frames + seconds * Second + random.Next(Second);
        bot.BeginAfresh();
        bot.Diary.Forget();
        while (frames < end && until?.Invoke() != true)
        {
            try
            {
                (turnEnd, sceneOfTurn) = (end, Scenes.Current);
                // Both marks are set anew before each errand. After a change of scene the bot goes
                // on in the new one, until the same end.
                errands.DoNext();
                turnEnd = int.MaxValue;
            }
            catch (Exception interruption)
            {
                // Must come first: LookForWayOn steps the game too, and AfterFrame would throw
                // again out of this handler.
                turnEnd = int.MaxValue;
                Input.ReleaseAll();
                // The end of a turn, a new scene and the hero's death are part of play. Anything
                // else means that the bot gave up.
                if (interruption is not (TurnOver or SceneChanged or HeroDied)) LookForWayOn(interruption);
            }
            if (App.IsQuitting) Restart(isKilled: false);
        }
    }

    /// <summary>The bot has given up. The game is at fault if the monkey can't get the hero going either, or not for long.</summary>
    private void LookForWayOn(Exception failure)
    {
        findings.Stall(this, failure.Message.Split('\n')[0] + "\n" + string.Join('\n', failure.StackTrace!.Split('\n').Take(6)));
        bot.BeginAfresh();
        // Ends as soon as something has changed within the last second, and after a minute at the
        // latest.
        for (var end = frames + Minute; frames < end && !progress.HasMovedWithin(Second);) monkey.Act();
        Input.ReleaseAll();
        // The third stall within ten minutes is a dead end, even if the monkey has got him going
        // this time.
        if (progress.CountStall() >= MostStalls) GiveUp("The bot stalls again and again");
        else if (!progress.HasMovedWithin(Minute)) GiveUp("A minute of taps and keys has changed nothing");
    }

    private void GiveUp(string why)
    {
        findings.DeadEnd(this, why);
        // A fresh count, so that earlier stalls and the long standstill aren't held against the
        // restarted game.
        progress = new Progress();
        Restart(isKilled: true);
    }

    private void Disturb()
    {
        switch (random.Next(20))
        {
            // Without a MemoryWatch two draws in twenty restart the game, and two in three of
            // those kill it. With one, these draws do nothing.
            case < 2 when memory == null: Restart(isKilled: random.Next(3) > 0); break;
            case 2: Resize(); break;
            case 3: PutAway(); break;
        }
        // One sort of deed is chosen for the whole disturbance, which lasts less than 40 seconds.
        Action deed = random.Next(3) == 0 ? monkey.Browse : monkey.Act;
        for (var end = frames + random.Next(40 * Second); frames < end && !App.IsQuitting;) deed();
        Input.ReleaseAll();
        if (App.IsQuitting || (memory == null && random.Next(20) == 0)) Restart(isKilled: !App.IsQuitting);
    }

    private void Restart(bool isKilled)
    {
        bot.Note(isKilled ? "the game is killed" : "the game is closed");
        restarts++;
        // Only a closed game gets the call to quit. A killed one goes straight to the restart.
        if (!isKilled) App.Quit();
        // The game is off for 0 to 38 hours, and often for none, as either factor can be 0.
        game.RestartAfterCrash(whileItIsOff: () => game.Pass(TimeSpan.FromHours(random.Next(3) * random.Next(20))));
    }

    private void Resize()
    {
        App.ScreenSize = windowSizes[random.Next(windowSizes.Length)];
        bot.Note($"the window is {App.ScreenSize}");
    }

    /// <summary>The window is minimised, or the lid closed. The frame after that is a long one.</summary>
    private void PutAway()
    {
        var hours = random.Next(30);
        bot.Note($"the game is put away for {hours} hours");
        App.Pause(true);
        game.Pass(TimeSpan.FromHours(hours));
        App.Pause(false);
        // A quarter of a second is fifteen times the usual frame.
        World.Step(0.25f);
    }

    /// <summary>
    /// AfterFrame throws this, and LetBotPlay catches it. It is thrown only while turnEnd is set.
    /// </summary>
    private sealed class TurnOver : Exception;

    private sealed class SceneChanged : Exception;
}
