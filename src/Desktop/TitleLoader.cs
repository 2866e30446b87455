using System.Diagnostics;

namespace KeepTheLamp.Desktop;

/// <summary>
/// Runs the game's first frames on another thread while the window opens, so that tables, login and the saved game
/// are loaded by the first picture. Until this has ended, no other thread may touch the game.
/// </summary>
internal static class TitleLoader
{
    private const float Frame = 1 / 60f;

    // After this time the window takes over, so that the player sees a slow connection or a question about an update.
    private static readonly TimeSpan patience = TimeSpan.FromSeconds(1);

    /// <summary>Begins to load. The player's language has to be known by now.</summary>
    public static Task Begin() => Task.Factory.StartNew(Load, TaskCreationOptions.LongRunning);

    private static void Load()
    {
        var watch = Stopwatch.StartNew();
        ComponentTypes.Add(typeof(GlobalConfig).Assembly);
        Scenes.Load(GlobalConfig.SCENE_START);
        for (var before = watch.Elapsed; !LoadingInfoFacade.instance.IsFinished && before < patience && !App.IsQuitting;)
        {
            var now = watch.Elapsed;
            World.Step(Math.Min(Frame, (float)(now - before).TotalSeconds));
            before = now;
            Thread.Yield();
        }
    }
}
