namespace KeepTheLamp.Tests.Modes;

public static class RoundScreens
{
    [ScreenState]
    public static void RoundTalkUI(LoggedInGame game)
    {
        game.NewRun().OnDay(40).EnterSafeHouse();
        UIMgr.Instance.Open<RoundTalkUI>();
    }
}
