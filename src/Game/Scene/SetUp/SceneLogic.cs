namespace KeepTheLamp;

/// <summary>The first days are easier, and easier still at home. This gives and takes the two buffs that say so.</summary>
public sealed class SceneLogic : Component
{
    private const int SafeHouseBuffRow = 29;
    private const int EndOfGlobalBuff = 3 * GameDateTime.DAY_SECOND;

    private static PlayerVo Player => VoManger.instance.playerVo;

    private static GameDateTime Date => VoManger.instance.gameVo.date;

    private static bool IsInSafeHouseBuff => RedesignConfig.Instance.GetRedesignValueInfoById(SafeHouseBuffRow)?.time > Date.day;

    protected override void OnActive() => DelegateMgr.Instance.changeGameDataTime += UpdateDayTime;

    protected override void OnStart()
    {
        if (!VoManger.instance.mapVo.IsInSafeHouse)
            Player.RemoveBuffVo(GlobalConfig.BUFF_SAVE_HOUSE);
        else if (IsInSafeHouseBuff) Give(new BuffVo { buffID = GlobalConfig.BUFF_SAVE_HOUSE });

        if (!Tools.Instance.IsInGlobalBuff()) return;
        Give(new BuffVo
        {
            buffID = GlobalConfig.BUFF_GLOBAL,
            durationTime = EndOfGlobalBuff - Date.secondFromStart,
            finishTime = EndOfGlobalBuff,
        });
    }

    protected override void OnInactive()
    {
        DelegateMgr.Instance.changeGameDataTime -= UpdateDayTime;
        Player.RemoveBuffVo(GlobalConfig.BUFF_SAVE_HOUSE);
    }

    private static void Give(BuffVo buff)
    {
        if (!Player.HasBuff(buff.buffID)) Player.AddBuffVo(buff);
    }

    private void UpdateDayTime()
    {
        if (!Tools.Instance.IsInGlobalBuff()) Player.RemoveBuffVo(GlobalConfig.BUFF_GLOBAL);
        if (!IsInSafeHouseBuff) Player.RemoveBuffVo(GlobalConfig.BUFF_SAVE_HOUSE);
    }
}
