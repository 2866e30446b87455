using KeepTheLamp.Desktop;
using KeepTheLamp.Tests;
using KeepTheLamp.Tests.Modes.Defence;
using KeepTheLamp.Tests.Playthrough;
using KeepTheLamp.Tests.Progression;

namespace KeepTheLamp.Bench;

/// <summary>
/// In the real window the bot crosses the map, empties a building and holds the last night. Target: after loading, no frame
/// stays on the screen more than twice as long as the usual one. Needs a display; xvfb-run gives one to a machine without.
/// </summary>
internal static class FrameBench
{
    private const int LongestShown = 8;
    private const string Flats = "Apartment_1";

    /// <summary>The bot waits so long at the title. No player is quicker, and the sounds are worked out meanwhile.</summary>
    private const float SecondsAtTheTitle = 5;

    /// <param name="isWiped">Each picture is wiped before the card gets to it: for machines without a real one.</param>
    public static void Run(bool isWiped)
    {
        var folder = App.DataFolder = Directory.CreateTempSubdirectory("lamp").FullName;
        using (var window = new GameWindow(GameWindow.FindPlace()))
        using (new SoundOutput())
        {
            HeadStart.Prepare();
            var watch = new FrameWatch(window, isWiped);
            SearchABuilding(window, watch);
            HoldTheLastNight(watch);
            Report(watch.Frames);
        }
        Directory.Delete(folder, recursive: true);
    }

    private static void SearchABuilding(GameWindow window, FrameWatch watch)
    {
        using var game = new LoggedInGame();
        var bot = watch.Follow(game);
        game.Step(SecondsAtTheTitle);
        window.Rehearse();
        game.NewRun().Named().Carrying(Goods.Axe).Enter(GlobalConfig.SCENE_MAP);
        bot.Dress();
        var flats = Sight.Map.allBuildingVoList.Where(building => building.metaBuildingType == Flats && !building.isSetAsSafeHouse);
        bot.TravelTo(flats.MaxBy(Travelling.StepsTo)!);
        bot.ClearBuilding();
    }

    private static void HoldTheLastNight(FrameWatch watch)
    {
        using var game = new LoggedInGame();
        var bot = watch.Follow(game.BeforeNight(DefendConfig.Instance.checkpoint.Length));
        game.EnterNight();
        bot.Defend();
    }

    private static void Report(List<Frame> frames)
    {
        var late = 0;
        Console.WriteLine("All times in milliseconds; in brackets the processor time of the game's thread");
        foreach (var scene in frames.GroupBy(frame => frame.Scene))
        {
            var usual = scene.Select(frame => frame.Whole).Median();
            var over = scene.Count(frame => frame.Whole > 2 * usual);
            late += over;
            Console.WriteLine(
                $"{scene.Key}: {scene.Count()} frames, usually {usual:0.0} ms, the longest {scene.Max(frame => frame.Whole):0.0}, "
                + $"{over} over twice the usual. "
                + $"The game's own processor time: usually {scene.Select(frame => frame.Own).Median():0.0} ms, "
                + $"at most {scene.Max(frame => frame.Own):0.0}");
            foreach (var frame in Longest(scene, frame => frame.Whole).Union(Longest(scene, frame => frame.Own)))
                Console.WriteLine($"  {frame}");
        }
        Console.WriteLine($"{frames.Count} frames on {App.GraphicsDevice}: {late} take more than twice the usual one");
        if (late > 0) Environment.ExitCode = 1;
    }

    private static IEnumerable<Frame> Longest(IEnumerable<Frame> frames, Func<Frame, double> time) =>
        frames.OrderByDescending(time).Take(LongestShown);
}
