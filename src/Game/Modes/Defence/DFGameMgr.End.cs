using Pb;

namespace KeepTheLamp;

// The end of a defence night: the slow motion, the result, the reward, the way back.
public sealed partial class DFGameMgr
{
    private readonly DefendStatisticsData defendStatisticsData = new();

    /// <summary>Whether the night is won or lost.</summary>
    public bool IsFinish { get; private set; }

    public bool IsWin { get; private set; }

    /// <summary>Shows the deciding moment in slow motion, then the result. Until the result the night can still turn.</summary>
    public void PlayEndSlowMotion(Transform target, bool isWin)
    {
        if (IsFinish || GameVariable.SelectOutDfGame) return;

        SoundManger.instance.SwitchBgMusic(SoundManger.BG.NONE);
        CloseAllScreens();
        DelegateMgr.Instance.playDfWinEffect.Send(isWin, target.Position.X < Tools.Instance.GetPlayer()!.Position.X);
        Tools.Instance.PlaySlowMotionOnTarget(target, () =>
        {
            // Ends the light of the morning, which was shown for a victory.
            DelegateMgr.Instance.playDfWinEffect.Send(false, false);
            OnGameFinished(isWin);
            CameraFollow.Main!.isManual = false;
            ChangeCameraTarget(Tools.Instance.GetPlayer()!);
        });
    }

    public void OnGameFinished(bool isWin)
    {
        (IsWin, IsFinish) = (isWin, true);
        PutDownSupplies();
        SoundManger.instance.SwitchBgMusic(SoundManger.BG.TDFinish);
        UIMgr.Instance.Open<DefendFinishUI>().SetFinishInfo(isWin, GetStatisticsData());
        if (isWin) GetAward();
        else GiftPackMgr.Instance.TriggerGiftPackCheck(GiftPackTriggerInfo.TriggerType.DefendLose);
        DelegateMgr.Instance.onDefendGameEnd.Send();
    }

    public DefendStatisticsData GetStatisticsData()
    {
        var (data, house) = (defendStatisticsData, GetCurrentSafeInfo()!);
        data.houseLv = house.level;
        GetSafeHouseHp(out var left, out var total);
        data.houseBroke = (float)left / Math.Max(1, total);
        data.TotalDamage = weaponDict.Values.Sum(cannon => (long)cannon.damage);
        data.MVPWeapon = weaponDict.Values.MaxBy(cannon => cannon.damage);
        // Those that hadn't come yet when the house fell belong to the night, too.
        if (!IsWin) data.TotalZombie = data.KillCount + ZombieLeft;
        data.CheckPointIndex = CheckPointIndex;
        return data;
    }

    /// <summary>Leads back to the safe house by day. The changes of the night are made when its scene ends.</summary>
    public void ExitDFGame()
    {
        var map = Current.Map;
        map.CurrentEnterBuildVo = map.allBuildingVoList.Find(building => building.isSetAsSafeHouse) ?? map.CurrentEnterBuildVo;
        GameVariable.SelectOutDfGame = true;
        KillAllZombies();
        VoManger.instance.blackBoard.enterSceneType = BlackBoardVo.LOADING_ENTER_MAIN_SCENE.GAME_NORMAL;
        SceneMgr.Instance.ChangeOldScene(GlobalConfig.SCENE_LOADING);
    }

    /// <summary>
    /// Lets the day after a victory pass, in which some searched buildings are filled again. This happens once for each victory.
    /// </summary>
    public void SleepThroughTheDay()
    {
        var run = Current.Run;
        if (run.nightToSleepOff == 0) return;

        // The number of the night decides how many buildings are filled. It is gone if the game was closed since then.
        (CheckPointIndex, run.nightToSleepOff) = (run.nightToSleepOff, 0);
        run.date.AddSecond(GameDateTime.DAY_SECOND);
        Current.Map.ResetBuildInNew();
    }

    private static void CloseAllScreens()
    {
        QBDialogManger.Instance.Clear();
        UIMgr.Instance.CloseAllUI();
    }

    // Given before the result screen, which only shows it, so that the victory and its reward are saved together.
    private void GetAward()
    {
        var night = GetCurCheckPointInfo()!;
        foreach (var item in night.award.Select(award => award.ToItemVo()))
            Current.Player.AddItemVoNumInBag(item.metaID, item.num, item.durability, item.reformLv, fromScene: ItemVo.FromCity);

        var (server, won, pay) = (ServerDataMgr.Instance, CheckPointIndex, night.money.Select(money => money.AsGain()).ToList());
        server.OnDefendWinRequest(won, booked: () =>
        {
            if (pay.Count > 0) server.OnMoneyChangeRequest(ServerDataMgr.ForADefenceNight, won, pay);
        });
        Current.Run.AddPass();
    }
}
