using static KeepTheLamp.Tests.Playthrough.Sight;

namespace KeepTheLamp.Tests.Playthrough;

/// <summary>Travels over the world map.</summary>
public static class Travelling
{
    private static BigMapLogicManger? Logic => All<BigMapLogicManger>().SingleOrDefault();

    public static int StepsTo(BuildingVo building) => BigMapPathFindEngine.Between(Map.player.Tile, building.Tile).Steps;

    /// <summary>Travels from anywhere into a building. Ambushes on the way are fought.</summary>
    public static void TravelTo(this Bot bot, BuildingVo building) => bot.TravelTo(building, () => Map.CurrentEnterBuildVo == building);

    public static void TravelTo(this Bot bot, BuildingVo building, Func<bool> isThere)
    {
        while (!IsOnFoot || !isThere())
        {
            if (bot.AnswerDialogs()) continue;
            if (IsOnFoot) bot.Leave();
            else if (Logic is not { IsWaiting: true, view.IsLocked: false }) bot.Wait();
            else if (!bot.LookAfterHimself()) bot.SetOut(building);
        }
        bot.Note($"enters {building.metaBuildingType}");
        bot.Wait(0.5f);
    }

    private static void SetOut(this Bot bot, BuildingVo building)
    {
        bot.Note($"sets out for {building.metaBuildingType} at {building.Tile}");
        var middle = BigMapUtils.GetTileCenterPos(building.Tile);
        var tile = new Area(middle - BigMapUtils.TileSize / 2, BigMapUtils.TileSize);
        var spot =
            FreeSpot(tile, found => found == null || found.GetComponentAbove<BigMapBuildingIconBasic>()?.Transform.Position == middle);
        if (spot == null)
        {
            bot.MoveMapTowards(middle);
            return;
        }

        bot.Tap(spot.Value);
        bot.Wait(0.4f);
        if (TopWindow?.GetComponent<BigMapTripDialog>() != null) bot.Press(Key.Enter);
    }

    private static void MoveMapTowards(this Bot bot, Vector2 place)
    {
        var view = Camera.Main!.View;
        var screens = (place - view.Center) / view.Size.Y;
        Push(screens.X < 0 ? Key.A : Key.D, screens.X);
        Push(screens.Y < 0 ? Key.S : Key.W, screens.Y);
        bot.Wait(0.5f);

        // The map moves a little more than the height of the screen in a second.
        void Push(Key key, float far) => bot.Hold(key, 0.7f * MathF.Abs(far), until: () => TopWindow != null);
    }
}
