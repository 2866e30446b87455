namespace KeepTheLamp;

/// <summary>Base of the messages that end a walk on the map with a fight. Closing them always leads to the fight.</summary>
public abstract class BigMapEncounterDialog : QBDialogBasic, IShow<BigMapLogicManger>
{
    private BigMapLogicManger map;

    public void OnShow(BigMapLogicManger logicManger)
    {
        map = logicManger;
        SoundManger.instance.PlayFX(SoundManger.FX.ZombieComing);
        CameraFollow.Main?.Shake();
    }

    public override void OnHide() => map.GUIConfirmBossChaseOnPlayer();
}
