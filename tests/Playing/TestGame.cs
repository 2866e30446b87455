namespace KeepTheLamp.Engine.Tests;

/// <summary>
/// The game without a window and without any saved files. A test steps its frames, taps and drags what is on the screen, and can draw it.
/// Paths are those of <see cref="SceneObject.FindActive"/>.
/// </summary>
public class TestGame : IDisposable
{
    private const float Frame = 1 / 60f;

    private readonly string folderBefore = App.DataFolder;

    public TestGame(int width = 1280, int height = 720)
    {
        // Without a context, answers come at once and not some time later on another thread.
        SynchronizationContext.SetSynchronizationContext(null);

        App.DataFolder = Directory.CreateTempSubdirectory("game").FullName;
        App.ScreenSize = new Vector2(width, height);
        Preferences.Reload();
        World.Reset();
        Dice.Seed(1);
    }

    /// <summary>Sent before each frame.</summary>
    public event Action? Stepping;

    /// <summary>Sent after each frame.</summary>
    public event Action? Stepped;

    public static TestGame Load(string scene)
    {
        var game = new TestGame();
        game.GoTo(scene);
        return game;
    }

    public virtual void Dispose()
    {
        World.Reset();
        Directory.Delete(App.DataFolder, recursive: true);
        App.DataFolder = folderBefore;
        Preferences.Reload();
    }

    /// <summary>Closes the program and opens it again. Its files stay.</summary>
    public virtual void Restart()
    {
        World.Reset();
        Preferences.Reload();
    }

    /// <summary>Changes the scene, and returns when the new one has run for a frame.</summary>
    public void GoTo(string scene)
    {
        var load = Scenes.Load(scene);
        while (!load.IsDone) Step();
        Step();
    }

    /// <summary>Changes to an empty scene.</summary>
    public void GoElsewhere()
    {
        StandIn("Scenes/Elsewhere", "<Scene/>");
        GoTo("Elsewhere");
    }

    /// <summary>Replaces a scene or template that doesn't matter for the test.</summary>
    public static void StandIn(string path, string xml = "<Object/>")
    {
        var others = Resources.Delivered;
        Resources.Delivered = (wanted, extension) =>
            wanted == path && extension == ".xml" ? System.Text.Encoding.UTF8.GetBytes(xml) : others?.Invoke(wanted, extension);
        Resources.Unload();
        World.AtReset(() =>
        {
            Resources.Delivered = null;
            Resources.Unload();
        });
    }

    /// <summary>Runs as many frames as fit into the time, but at least one.</summary>
    public void Step(float seconds = Frame)
    {
        for (var left = MathF.Round(seconds / Frame); left > 0; left--)
        {
            Stepping?.Invoke();
            World.Step(Frame);
            Stepped?.Invoke();
        }
    }

    public SceneObject Find(string path) =>
        SceneObject.FindActive(path) ?? throw new AssertionException($"There is no active \"{path}\" in the scene \"{Scenes.Current}\".");

    public T Find<T>(string path) where T : class =>
        Find(path).GetComponent<T>() ?? throw new AssertionException($"\"{path}\" has no {typeof(T).Name}.");

    /// <summary>Taps an object. The test fails if something else covers it, since a player couldn't tap it either.</summary>
    public void Tap(string path) => Tap(Find(path));

    public void Tap(SceneObject target) => Release(Press(target));

    /// <summary>Taps a point of the scene, in units. The test fails if it is out of sight or covered by the UI.</summary>
    public void TapScene(Vector2 world)
    {
        var point = PlaceOf(world);
        if (Canvases.ObjectAt(point) is { } top) throw new AssertionException($"{world} can't be tapped: \"{top.Name}\" is there.");
        Input.Press(Input.Mouse, point);
        Step();
        Release(point);
    }

    /// <summary>Presses an object without lifting the finger.</summary>
    /// <returns>The place of the finger.</returns>
    public Vector2 Press(SceneObject target, int finger = Input.Mouse)
    {
        // A control that has just appeared gets its place in the next frame.
        if (!IsOnTop(target, out _)) Step();
        if (!IsOnTop(target, out var top))
            throw new AssertionException($"\"{target.Name}\" can't be tapped: {(top == null ? "nothing" : $"\"{top.Name}\"")} is there.");
        var point = PlaceOf(target);
        Input.Press(finger, point);
        Step();
        return point;
    }

    public void Release(Vector2 at, int finger = Input.Mouse)
    {
        Input.Release(finger, at);
        Step();
    }

    /// <summary>Drags from the middle of an object, in pixels with y up.</summary>
    public void Drag(string path, Vector2 by)
    {
        const int steps = 6;
        var start = Press(Find(path));
        for (var i = 1; i <= steps; i++)
        {
            Input.Move(Input.Mouse, start + by * i / steps);
            Step();
        }
        Release(start + by);
    }

    /// <summary>Writes into the text field that was tapped last.</summary>
    public void Write(string text)
    {
        Input.Write(text);
        Step();
    }

    public void Press(Key key)
    {
        Input.KeyDown(key);
        Input.KeyUp(key);
        Step(2 * Frame);
    }

    /// <summary>Presses a key without letting it go.</summary>
    public void Hold(Key key)
    {
        Input.KeyDown(key);
        Step();
    }

    public void Release(Key key)
    {
        Input.KeyUp(key);
        Step();
    }

    /// <summary>
    /// Turns the mouse wheel; away from the player is positive. The mouse is over an object, or else in the middle of the screen.
    /// </summary>
    public void TurnWheel(float notches, string? over = null)
    {
        Input.Move(Input.Mouse, over == null ? App.ScreenSize / 2 : PlaceOf(Find(over)));
        Input.TurnWheel(notches);
        Step(2 * Frame);
    }

    /// <summary>The middle of an object on the screen: that of its rectangle in the UI, that of its collider in the scene.</summary>
    public static Vector2 PlaceOf(SceneObject target)
    {
        if (target.Transform is RectTransform rect) return Canvases.LocalToScreen(rect, rect.LocalArea.Center);
        return PlaceOf(target.GetComponentBelow<Collider>() is { } collider ? collider.Bounds.Center : target.Transform.Position);
    }

    /// <summary>A point of the scene on the screen.</summary>
    public static Vector2 PlaceOf(Vector2 world) => Camera.Main is { } camera && camera.View.Contains(world)
        ? camera.WorldToScreen(world)
        : throw new AssertionException($"{world} is out of sight.");

    private static bool IsOnTop(SceneObject target, out SceneObject? top)
    {
        top = ObjectAt(PlaceOf(target));
        return top != null && top.IsWithin(target);
    }

    private static SceneObject? ObjectAt(Vector2 point)
    {
        if (Canvases.ObjectAt(point) is { } ui) return ui;
        return Camera.Main is { } camera ? Picker.At(camera.ScreenToWorld(point)) : null;
    }

    /// <summary>Draws what the player sees now.</summary>
    public static void Draw(string pngFile) => File.WriteAllBytes(pngFile, Screen.Capture());
}
