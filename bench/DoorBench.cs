using System.Diagnostics;
using KeepTheLamp.Engine.Tests;
using KeepTheLamp.Tests;

namespace KeepTheLamp.Bench;

/// <summary>
/// From a door to the next scene, for a player who doesn't want to read the loading picture: a key is pressed half a second after
/// the door. Every frame is drawn, and takes as long as it does at 60 a second or longer.
/// </summary>
internal static class DoorBench
{
    private const int Doors = 20;
    private const double ShortestFrame = 1 / 60d, KeyAfter = 0.5;

    public static void Run()
    {
        using var surface = BenchSurface.Make();
        using var game = new LoggedInGame();
        game.NewRun().OnDay(30).Enter(GlobalConfig.SCENE_MAP);

        var ways = Current.Map.allBuildingVoList.Where(building => !building.isSetAsSafeHouse).Take(Doors).Select(building =>
        {
            Current.Vitals.Refill();
            (Current.Map.CurrentEnterBuildVo, Current.Map.player.x, Current.Map.player.y) = (building, building.x, building.y);
            VoManger.instance.blackBoard.enterSceneType = BlackBoardVo.LOADING_ENTER_MAIN_SCENE.GAME_NORMAL;
            return (building.metaBuildingType, In: Go(GlobalConfig.SCENE_LOADING, GlobalConfig.SCENE_MAIN), Out: Go(GlobalConfig.SCENE_MAP, GlobalConfig.SCENE_MAP));
        }).ToList();
        foreach (var (kind, into, outOf) in ways) Console.WriteLine($"{kind,-16} in {into:0.00} s, out {outOf:0.00} s");
        Console.WriteLine($"Median in {ways.Select(way => way.In).Median():0.00} s, out {ways.Select(way => way.Out).Median():0.00} s (target: 1.50)");

        double Go(string first, string last)
        {
            SceneMgr.Instance.ChangeOldScene(first);
            var (seconds, isPressed) = (0d, false);
            for (var isThere = false; !isThere;)
            {
                isThere = Scenes.Current == last;
                if (!isPressed && seconds > KeyAfter)
                {
                    Input.KeyDown(Key.Space);
                    Input.KeyUp(Key.Space);
                    isPressed = true;
                }
                var start = Stopwatch.GetTimestamp();
                game.Step();
                Screen.DrawMoving(surface.Canvas, App.ScreenSize);
                seconds += Math.Max(ShortestFrame, Stopwatch.GetElapsedTime(start).TotalSeconds);
                BenchSurface.FinishDrawing();
            }
            return seconds;
        }
    }
}
