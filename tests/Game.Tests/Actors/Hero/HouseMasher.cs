namespace KeepTheLamp.Tests.Actors;

/// <summary>
/// Presses keys and clicks at random in real buildings, with their doors, lifts, chests, dialogs and zombies. Every few seconds it
/// lets go, closes what is open with Escape, and sees whether the hero still obeys.
/// </summary>
public sealed class HouseMasher(LoggedInGame game, int seed)
{
    private const float RoundSeconds = 8;
    private const int RoundsInAHouse = 6;

    private static readonly string[] houses = ["Grocery_1", "Apartment_2", "Diner_1"];

    private static readonly Key[] keys =
    [
        Key.A, Key.D, Key.A, Key.D, Key.Space, Key.Space, Key.E, Key.E, Key.Q, Key.Tab, Key.Escape, Key.Enter,
        Key.Digit1, Key.Digit2, Key.Digit3, Key.Digit5,
    ];

    private readonly Random random = new(seed);
    private readonly HashSet<Key> held = [];

    /// <summary>The names of the things that the hero has begun to use, and how often.</summary>
    public Dictionary<string, int> Tried { get; } = [];

    private static bool IsInHouse => Scenes.Current == GlobalConfig.SCENE_MAIN && Tools.Instance.GetPlayer() != null;

    private static bool IsCovered => QBDialogManger.Instance.GetOpenUICount() > 0;

    /// <param name="seconds">How long keys are pressed. The checks take further time.</param>
    public void Play(float seconds)
    {
        for (var round = 0; round < seconds / RoundSeconds; round++)
        {
            if (round % RoundsInAHouse == 0 || !IsInHouse) EnterHouse();
            GoNearSomething();
            for (var end = Time.RealNow + RoundSeconds; Time.RealNow < end && IsInHouse; game.Step(random.Next(1, 20) / 60f)) Mash();
            foreach (var key in held) game.Release(key);
            held.Clear();
            Check($"Round {round}");
        }
    }

    private void EnterHouse()
    {
        game.Step(3);
        game.NewRun().Equipped().EnterBuilding(houses[random.Next(houses.Length)], random.Next());
        QuillBoxFacade.NOTIFY.AddListener<SceneObject>(NotifyConfig.PLAYER_ENTER_SEARCH_COMMAND, thing =>
        {
            var kind = thing.GetComponent<IInteractiveable>()!.GetType().Name;
            Tried[kind] = Tried.GetValueOrDefault(kind) + 1;
        });
    }

    /// <summary>Puts the hero beside something to use: with random keys alone the hero would seldom get past the front door.</summary>
    private void GoNearSomething()
    {
        var things = SceneObject.FindAll<Component>().FindAll(thing => thing is SceneChestBox or SceneLift);
        var place = things[random.Next(things.Count)].Transform.Position;
        if (BDUtils.FloorUnder(place + Vector2.UnitY) is { } floor) game.PutHeroAt(place with { Y = floor });
    }

    private void Mash()
    {
        var body = Yard.Player.property;
        (body.currentBlood, body.currentHungry) = (body.maxBlood, body.maxHungry / 2);
        var key = keys[random.Next(keys.Length)];
        if (random.Next(5) == 0) Click(App.ScreenSize * new Vector2(0.2f + 0.6f * random.NextSingle(), 0.3f + 0.3f * random.NextSingle()));
        else if (key is not (Key.A or Key.D or Key.Space)) game.Press(key);
        else if (held.Add(key)) game.Hold(key);
        else if (held.Remove(key)) game.Release(key);
    }

    private void Click(Vector2 point)
    {
        Input.Press(Input.Mouse, point);
        game.Step();
        game.Release(point);
    }

    private void Check(string round)
    {
        // Long enough for a walk and a search that were under way.
        for (var calm = 0; calm < 8 && IsInHouse; calm++)
        {
            Yard.Player.property.Refill();
            if (IsCovered) game.Press(Key.Escape);
            game.Step(0.5f);
        }
        if (!IsInHouse) return;

        Assert.That(IsCovered, Is.False, $"{round}: Escape has closed everything");
        Assert.That(Walks(Key.A) || Walks(Key.D), $"{round}: a step");
        if (!IsInHouse) return;

        game.Press(Key.Digit1);
        game.Hold(Key.Space);
        game.WaitUntil(() => Yard.Hero.animator.StateName == "Attack", $"{round}: a blow", seconds: 4);
        game.Release(Key.Space);
    }

    private bool Walks(Key key)
    {
        var start = Yard.X;
        game.Hold(key);
        game.Step(1);
        game.Release(key);
        return Math.Abs(Yard.X - start) > 0.5f;
    }
}
