using static KeepTheLamp.Tests.WorldMap.OnTheMap;

namespace KeepTheLamp.Tests.WorldMap;

public static class MapScreens
{
    private const int StoreWithRatings = 10000;

    [ScreenState]
    public static void MapScene(LoggedInGame game) => game.NewRun().OpenMap();

    [ScreenState]
    public static void MapScene_explored(LoggedInGame game) => Explore(game.NewRun(), new(17, 10)).OpenMap(new(17, 9));

    [ScreenState]
    public static void MapScene_night_from_afar(LoggedInGame game)
    {
        Explore(game.NewRun().OnDay(3, hour: 23), new(12, 12));
        PutBoss(ActorIds.Dustman, new(14, 13)).bossVo.blood /= 2;
        game.OpenMap(new(12, 12)).TurnWheel(-6);
        game.Step(2.1f);
    }

    [ScreenState]
    public static void MapScene_bag(LoggedInGame game)
    {
        game.NewRun().Carrying(Goods.Bread, 3).OpenMap().Press(Key.Tab);
        game.WaitFor("BagDialog");
    }

    [ScreenState]
    public static void MapScene_new_boss(LoggedInGame game) => game.NewRun().OnDay(6).OpenMap().Step(3);

    [ScreenState]
    public static void MapScene_way_to_the_flats(LoggedInGame game)
    {
        game.NewRun();
        var home = Map.SafeHouse!.Tile;
        foreach (var near in Map.allBuildingVoList.Where(building => building.metaBuildingType == "Apartment_1"
            && Math.Abs(building.x - home.x) + Math.Abs(building.y - home.y) < 8)) near.discoveredRate = 100;
        game.OpenMap(home).Step(1);
    }

    [ScreenState]
    public static void MapScene_refused(LoggedInGame game)
    {
        game.NewRun();
        var airport = Building("Airport").Tile;
        game.OpenMap(airport.Beside(1)).TapTile(airport);
        game.Step(2);
    }

    [ScreenState]
    public static void BigMapBuildingInfoDialog(LoggedInGame game)
    {
        game.NewRun();
        var hospital = Building("Hospital");
        hospital.discoveredRate = 45;
        Current.Vitals.currentHungry = 7;
        Explore(game, hospital.Tile).OpenMap(hospital.Tile.Beside(2)).TapTile(hospital.Tile);
    }

    [ScreenState]
    public static void BigMapBuildingSafeHouseDialog(LoggedInGame game) => game.NewRun().OpenMap().TapTile(Map.SafeHouse!.Tile);

    [ScreenState]
    public static void BigMapTileInfoConfirmDialog(LoggedInGame game) =>
        game.NewRun().OnDay(2, hour: 21).OpenMap(new(9, 6)).TapTile(new(9, 9));

    [ScreenState]
    public static void BigMapTileInfoDialog(LoggedInGame game)
    {
        game.NewRun().OpenMap();
        QBDialogManger.Instance.Open<BigMapTileInfoDialog>(dialog => dialog.OnShow(Logic, Map.SafeHouse!.Tile, Map.player.Tile));
    }

    [ScreenState]
    public static void StartStreetFightDialog(LoggedInGame game)
    {
        game.NewRun().OpenMap();
        Logic.OnPlayerWantEnterStreet();
    }

    [ScreenState]
    public static void BossChaseOnDialog(LoggedInGame game)
    {
        game.NewRun();
        PutBoss(ActorIds.Dustman, new(9, 4));
        game.OpenMap(new(9, 6)).TapTile(new(9, 5));
        game.WaitFor("BossChaseOnDialog/FightBtn");
    }

    [ScreenState]
    public static void MainScene_boss_arrives(LoggedInGame game)
    {
        game.NewRun();
        PutBoss(ActorIds.Dustman, Map.SafeHouse!.Tile);
        game.EnterSafeHouse().Step(7);
    }

    [ScreenState]
    public static void AskVoteDialog(LoggedInGame game)
    {
        game.NewRun().OnDay(7);
        PutBoss(ActorIds.Dustman, new(0, 0));
        SDKDataMgr.Instance.RealChannelId = StoreWithRatings;
        game.OpenMap();
    }

    private static LoggedInGame Explore(LoggedInGame game, QBIntVector2 middle)
    {
        for (var x = -6; x <= 6; x++)
        {
            for (var y = -4; y <= 4; y++)
            {
                if (Math.Abs(x) + Math.Abs(y) < 8) Map.MarkTileNoForgOfWar(middle.x + x, middle.y + y);
            }
        }
        return game;
    }
}
