namespace KeepTheLamp.Tests.Playthrough;

/// <summary>
/// A bot that plays the game. It changes the game only by keyboard and mouse, but may read the state to decide.
/// This class has the simple actions. The larger ones are in the folder Skills: <c>bot.TravelTo(shop); bot.ClearBuilding();</c>
/// </summary>
public sealed class Bot(LoggedInGame game)
{
    /// <summary>The time between two decisions, and so how quickly the bot reacts.</summary>
    private const float Moment = 0.1f;

    /// <summary>Long enough for a window to open or close.</summary>
    private const float Pause = 0.35f;

    private Patience patience = new();
    private bool isDead;

    public Diary Diary { get; } = new();

    public Habits Habits { get; init; } = Habits.Stubborn;

    /// <summary>The tiles of the buildings that are searched.</summary>
    public HashSet<QBIntVector2> Searched { get; } = [];

    /// <summary>Whether the hero has run away from a fight and not slept since. Running away again wouldn't help.</summary>
    public bool IsCornered { get; set; }

    /// <summary>Whether a boss was killed whose body is still to be searched.</summary>
    public bool HasBeatenBoss { get; set; }

    public void Note(string step) => Diary.Write(step);

    /// <summary>Forgets what the bot has seen before, after something else has played the game.</summary>
    public void BeginAfresh() => patience = new Patience();

    /// <summary>Lets time pass. Every loop of a skill calls this, and it fails when nothing new has happened for too long.</summary>
    public void Wait(float seconds = Moment)
    {
        game.Step(seconds);

        // The screen of gift packs can open whenever the hero stands still at home, also in the middle of a skill.
        if (UIMgr.Instance.CheckUIIsOpen(nameof(GiftPackUI)))
        {
            Note("sends the pedlar away");
            game.Press(Key.Escape);
            game.Step(Pause);
        }
        var wasDead = isDead;
        isDead = QBDialogManger.Instance.CheckDialogIsOpen(DialogConfig.GameLoseDialog);
        if (isDead && !wasDead)
        {
            Input.ReleaseAll();
            throw new HeroDied(Diary);
        }
        if (patience.HasRunOut()) throw Stuck($"Nothing new has happened for {Patience.Seconds} seconds");
    }

    /// <summary>Waits until a condition holds, but not longer than so many seconds.</summary>
    public void WaitUpTo(float seconds, Func<bool> until)
    {
        var end = Time.RealNow + seconds;
        do Wait(Moment / 2);
        while (!until() && Time.RealNow < end);
    }

    public void Press(Key key)
    {
        game.Press(key);
        Wait(Pause);
    }

    public void Hold(Key key, float seconds, Func<bool> until)
    {
        Input.KeyDown(key);
        WaitUpTo(seconds, until);
        Input.KeyUp(key);
        Wait(Moment / 2);
    }

    public void Write(string text) => game.Write(text);

    public void Tap(string path)
    {
        while (SceneObject.FindActive(path) == null) Wait();
        Tap(game.Find(path));
    }

    /// <summary>Taps a control of the UI. It scrolls there if needed, and waits while something covers the control.</summary>
    public void Tap(SceneObject control)
    {
        while (!Sight.IsInReach(control))
        {
            if (control.GetComponentAbove<ScrollView>() is { } list)
            {
                var middle = TestGame.PlaceOf(list.SceneObject);
                Input.Move(Input.Mouse, middle);
                Input.TurnWheel(MathF.Sign(TestGame.PlaceOf(control).Y - middle.Y));
            }
            Wait(Pause);
        }
        game.Tap(control);
        Wait(Pause);
    }

    /// <param name="place">A point of the scene.</param>
    public void Tap(Vector2 place)
    {
        game.TapScene(place);
        Wait();
    }

    /// <summary>Closes the window, and starts the game again.</summary>
    public void Restart()
    {
        Note("closes the game and starts it again");
        game.Restart();
    }

    /// <summary>The failure to throw, with a picture of the screen and the last steps.</summary>
    public AssertionException Stuck(string why)
    {
        var picture = Path.Combine(Directory.CreateTempSubdirectory("stuck").FullName, "screen.png");
        TestGame.Draw(picture);
        return new AssertionException($"{why}, in {Scenes.Current}. The screen: {picture}\n{Diary.LastSteps}");
    }
}
