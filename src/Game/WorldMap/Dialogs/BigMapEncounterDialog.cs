namespace KeepTheLamp;

/// <summary>Tells why the walk has ended. However it is closed, the fight follows.</summary>
public abstract class BigMapEncounterDialog : QBDialogBasic, IShow<BigMapLogicManger>
{
    private BigMapLogicManger mLogicManger;

    public void OnShow(BigMapLogicManger logicManger)
    {
        mLogicManger = logicManger;
        SoundManger.instance.PlayFX(SoundManger.FX.ZombieComing);
        CameraFollow.Main?.Shake();
    }

    public override void OnHide() => mLogicManger.GUIConfirmBossChaseOnPlayer();
}
