namespace KeepTheLamp;

/// <summary>
/// Gives the hero the buffs of the first days and of the safe house, which make the game easier, and takes them away again.
/// </summary>
public sealed class SceneLogic : Component
{
    private const int SafeHouseBuffRow = 29;
    private const int EndOfGlobalBuff = 3 * GameDateTime.DAY_SECOND;

    private static GameDateTime Date => Current.Run.date;

    private static bool IsInSafeHouseBuff => RedesignConfig.Instance.GetRedesignValueInfoById(SafeHouseBuffRow)?.time > Date.day;

    protected override void OnActive() => Listen(DelegateMgr.Instance.changeGameDataTime, UpdateDayTime);

    protected override void OnStart()
    {
        if (!Current.Map.IsInSafeHouse)
            Current.Player.RemoveBuffVo(GlobalConfig.BUFF_SAVE_HOUSE);
        else if (IsInSafeHouseBuff) Give(new BuffVo { buffID = GlobalConfig.BUFF_SAVE_HOUSE });

        if (!Tools.Instance.IsInGlobalBuff()) return;
        Give(new BuffVo
        {
            buffID = GlobalConfig.BUFF_GLOBAL,
            durationTime = EndOfGlobalBuff - Date.secondFromStart,
            finishTime = EndOfGlobalBuff,
        });
    }

    protected override void OnInactive() => Current.Player.RemoveBuffVo(GlobalConfig.BUFF_SAVE_HOUSE);

    private static void Give(BuffVo buff)
    {
        if (!Current.Player.HasBuff(buff.buffID)) Current.Player.AddBuffVo(buff);
    }

    private void UpdateDayTime()
    {
        if (!Tools.Instance.IsInGlobalBuff()) Current.Player.RemoveBuffVo(GlobalConfig.BUFF_GLOBAL);
        if (!IsInSafeHouseBuff) Current.Player.RemoveBuffVo(GlobalConfig.BUFF_SAVE_HOUSE);
    }
}
