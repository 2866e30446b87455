using System.Diagnostics;

namespace KeepTheLamp.Desktop;

/// <summary>
/// Plays the game's first frames unseen, on a thread of its own, while the window opens: tables, login and the saved game
/// are there by the first picture. Nobody else may touch the game until it has ended.
/// </summary>
internal static class TitleLoader
{
    private const float Frame = 1 / 60f;

    // A slow line or a question about an update is for the player to see.
    private static readonly TimeSpan patience = TimeSpan.FromSeconds(1);

    /// <summary>Once the player's language is known.</summary>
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
