namespace KeepTheLamp.Tests;

/// <summary>
/// The game without a window, as fresh as on the first day, until it is disposed. A test steps its frames itself.
/// </summary>
public sealed class TestGame : IDisposable
{
    private readonly string folderBefore = App.DataFolder;

    public TestGame()
    {
        App.DataFolder = Directory.CreateTempSubdirectory("game").FullName;
        Preferences.Reload();
        World.Reset();
        Dice.Seed(1);
    }

    public static TestGame Load(string scene)
    {
        var game = new TestGame();
        game.GoTo(scene);
        return game;
    }

    public void GoTo(string scene)
    {
        var load = Scenes.Load(scene);
        while (!load.IsDone) Step();
    }

    public void Step() => World.Step(1 / 60f);

    public void Step(float seconds)
    {
        for (var frames = (int)MathF.Round(seconds * 60); frames > 0; frames--) Step();
    }

    /// <summary>An active object, by name or path.</summary>
    public SceneObject Find(string path) =>
        SceneObject.FindActive(path) ?? throw new AssertionException($"There is no active \"{path}\" in the scene \"{Scenes.Current}\".");

    public T Find<T>(string path) where T : class =>
        Find(path).GetComponent<T>() ?? throw new AssertionException($"\"{path}\" has no {typeof(T).Name}.");

    public void Dispose()
    {
        World.Reset();
        Directory.Delete(App.DataFolder, recursive: true);
        App.DataFolder = folderBefore;
        Preferences.Reload();
    }
}
