using KeepTheLamp.Tests.Progression;

namespace KeepTheLamp.Tests.WorldMap;

/// <summary>Short ways to do things on the world map, for tests.</summary>
public static class OnTheMap
{
    public static MapVo Map => Current.Map;

    public static BigMapLogicManger Logic => SceneObject.FindAll<BigMapLogicManger>().Single();

    public static BuildingVo Building(string kind) => Map.allBuildingVoList.First(building => building.metaBuildingType == kind);

    /// <summary>Opens the map, with the hero on a tile if one is named.</summary>
    public static LoggedInGame OpenMap(this LoggedInGame game, QBIntVector2? tile = null)
    {
        if (tile is { } at) (Map.player.x, Map.player.y) = (at.x, at.y);
        Map.MarkTileAroundNoForgOfWar(Map.player.x, Map.player.y);
        game.WithRadioSilence().Enter(GlobalConfig.SCENE_MAP).Step(0.1f);
        return game;
    }

    /// <summary>The tile some steps away in the same row, towards the middle of the map.</summary>
    public static QBIntVector2 Beside(this QBIntVector2 tile, int steps) => new(tile.x + (tile.x < 15 ? steps : -steps), tile.y);

    public static void TapTile(this LoggedInGame game, QBIntVector2 tile)
    {
        var place = BigMapUtils.GetTileCenterPos(tile);
        Logic.view.LookAt(place);
        game.Step(0.6f);
        game.TapScene(place);
        game.Step(0.3f);
    }

    /// <summary>Puts a boss on a tile. The player has seen it before.</summary>
    public static BigMapActorVo PutBoss(string id, QBIntVector2 tile)
    {
        var boss = BigMapSceneBossInitHelper.GetOrCreateBossVo(id);
        (boss.x, boss.y, boss.isPlayedShowTimeCG) = (tile.x, tile.y, true);
        return boss;
    }

    public static bool IsOpen(string dialog) => QBDialogManger.Instance.CheckDialogIsOpen(dialog);
}
