namespace KeepTheLamp;

/// <summary>Begins a run with the chosen hero, tools and difficulty. Only the very first run begins in another way.</summary>
public static class RunLaunch
{
    private const int BeganSurvivalGame = 1;

    public static void Launch()
    {
        GlobalConfig.GameMode = GlobalConfig.MODE_SURVIVAL;
        VoManger.instance.CreateNewGameData(WakeUp);
        ServerDataMgr.Instance.OnRpgStatisticsRequest(BeganSurvivalGame, 1);
    }

    private static void WakeUp()
    {
        var vo = VoManger.instance;
        Tools.Instance.EnterFirstHouse();
        Tools.Instance.GetServerData();
        vo.playerVo.property.Refill();
        vo.Save();
        ServerDataMgr.Instance.OnUploadPlayerDataRequest();
    }
}
