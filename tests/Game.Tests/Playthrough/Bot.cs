namespace KeepTheLamp.Tests.Playthrough;

/// <summary>
/// A player made of code. It has a keyboard and a mouse, and nothing else changes the game; it may read the state to decide.
/// These are its hands. What it can do with them is in the folder Skills: <c>bot.TravelTo(shop); bot.ClearBuilding();</c>
/// </summary>
public sealed class Bot(LoggedInGame game)
{
    /// <summary>What it takes in at a glance, and so how quickly it reacts.</summary>
    private const float Moment = 0.1f;

    /// <summary>Long enough for a window to open or close.</summary>
    private const float Pause = 0.35f;

    private Patience patience = new();
    private bool isDead;

    public Diary Diary { get; } = new();

    public Habits Habits { get; init; } = Habits.Stubborn;

    /// <summary>The tiles of the buildings that he is done with.</summary>
    public HashSet<QBIntVector2> Searched { get; } = [];

    /// <summary>He has run away and not slept since: another run would gain him nothing.</summary>
    public bool IsCornered { get; set; }

    /// <summary>What it has left behind is still to be picked up.</summary>
    public bool HasBeatenBoss { get; set; }

    public void Note(string step) => Diary.Write(step);

    /// <summary>Somebody else has had the mouse, so what it has seen before is news again.</summary>
    public void BeginAfresh() => patience = new Patience();

    /// <summary>Every loop of a skill waits here, so that none of them can go on for ever.</summary>
    public void Wait(float seconds = Moment)
    {
        game.Step(seconds);

        // The pedlar speaks up whenever the hero stands about at home, also in the middle of a skill.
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

    /// <summary>Ends early when what it waits for is there.</summary>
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

    /// <summary>A control of the UI. It scrolls there if it has to, and waits while something lies above it.</summary>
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

    /// <param name="place">In the scene.</param>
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
