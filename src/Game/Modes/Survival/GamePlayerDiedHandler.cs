namespace KeepTheLamp;

/// <summary>Handles the hero's death in the survival game: opens the dialog, and then revives him or ends the run.</summary>
public sealed class GamePlayerDiedHandler : QBMediatorBasic
{
    private static QBNotification Notify => QuillBoxFacade.NOTIFY;

    public override void RegisterEvent()
    {
        Notify.AddListener(NotifyConfig.CALL_TO_HANDLE_PLAYER_DIED, OnReceivePlayerDied);
        Notify.AddListener(NotifyConfig.CALL_TO_HANDLE_REBORN_IN_SAFE_HOUSE, OnReceiveRebornInSafeHouse);
        Notify.AddListener(NotifyConfig.CALL_TO_HANDLE_GAME_OVER, OnReceiveGameOver);
        Notify.AddListener(NotifyConfig.CALL_TO_HANDLE_SHARD_SUCCEED, OnReceiveSharedSucceed);
    }

    private static void OnReceivePlayerDied()
    {
        // Only the first death of a scene counts. The next scene listens again.
        Notify.RemoveListener(NotifyConfig.CALL_TO_HANDLE_PLAYER_DIED, OnReceivePlayerDied);
        (Current.Run.isValidData, Current.Run.mayGetUp) = (false, true);
        VoManger.instance.Save();
        QBDialogManger.Instance.Open<GameLoseDialog>();
        Notify.Broadcast(NotifyConfig.IN_GAME_NOTIFY_PLAYER_DIED);
        if (!GlobalConfig.IsAtAirport) return;

        VoManger.instance.giftPackVo.AddDieInAirPort();
        GiftPackMgr.Instance.TriggerGiftPackCheck(GiftPackTriggerInfo.TriggerType.DieInAirPort);
    }

    private static void OnReceiveRebornInSafeHouse()
    {
        (Current.Run.isValidData, Current.Run.mayGetUp) = (true, false);
        Current.Run.rebornTime++;
        Current.Vitals.Refill();
        Current.Vitals.CalculateEnergyBuff();
        Current.Player.JustReborn = true;

        var map = Current.Map;
        map.PutPlayerAtHome();
        // A boss that stands at his home would attack him at once, so it is put somewhere else.
        foreach (var boss in map.bossList.Where(boss => boss.x == map.player.x && boss.y == map.player.y))
            (boss.x, boss.y) = (Dice.Range(0, GlobalConfig.BIG_MAP_TILE_MAX_NUM_X), Dice.Range(0, GlobalConfig.BIG_MAP_TILE_MAX_NUM_Y));

        VoManger.instance.Save();
        SceneMgr.Instance.ChangeOldScene(GlobalConfig.SCENE_MAIN);
    }

    private static void OnReceiveGameOver()
    {
        var run = Current.Run;
        (run.isValidData, run.mayGetUp) = (false, false);
        VoManger.instance.Save();
        GameStatistics.instance.CustomEvent("gameOver",
            ("day", $"{run.date.day}"), ("hour", $"{run.date.hour}"), ("min", $"{run.date.min}"),
            ("foodWorkshopLevel", $"{run.foodWorkshopLevel}"), ("toolWorkshopLevel", $"{run.toolWorkshopLevel}"),
            ("bedWorkshopLevel", $"{run.bedWorkshopLevel}"), ("rebornTime", $"{run.rebornTime}"));
        NetworkServerVerify.instance.OnGameFinish(run.date.secondFromStart, boxNum: 0, coinsNum: 0, ShowTitle);
    }

    private static void ShowTitle()
    {
        // On the title the player has already pressed its large button, which opened the dialog. Now it does what it says.
        GlobalConfig.GoOnFromTitle = Scenes.Current == GlobalConfig.SCENE_WELCOME;
        SceneMgr.Instance.ChangeOldScene(GlobalConfig.SCENE_WELCOME);
    }

    private static void OnReceiveSharedSucceed()
    {
        var isFirstToday = GameLogicUtils.IsCanGainShareReward();
        if (isFirstToday) NetworkServerVerify.instance.OnShareGainBox(RewardSharing);
        else GUIFlyMsgManger.Say("FlyMsg_12");
        GameStatistics.instance.CustomEvent("ShareContent", ("isTodayFirstTime", $"{isFirstToday}"));
    }

    private static void RewardSharing()
    {
        Current.Account.boxNum++;
        Current.Account.lastShareTime = Clock.LocalNow;
        GUIFlyMsgManger.Say("FlyMsg_11");
    }
}
