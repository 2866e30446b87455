namespace KeepTheLamp.Tests.Scene;

public static class BuildingScreens
{
    [ScreenState]
    public static void StreetScene(LoggedInGame game) => game.NewRun().EnterStreet();

    [ScreenState]
    public static void ElevatorChoiceFloorDialog(LoggedInGame game)
    {
        game.NewRun().EnterSafeHouse();
        QBDialogManger.Instance.Open<ElevatorChoiceFloorDialog>(dialog => dialog.OnShow(0, 5, 2));
    }
}
