namespace KeepTheLamp;

/// <summary>The hook in an empty house. When the hero hangs his lamp on it, it becomes his safe house.</summary>
public sealed class SceneTurnToSafehouseIcon : HouseFitting
{
    private const float SecondsOfSmoke = 0.2f;

    private static readonly Vector2 smokePlace = new(0.43f, 0);

    public ObjectTemplate SmokeFXPrefab;

    public override void Interactive(SceneObject user)
    {
        if (Home.RefusesWork()) return;

        QBDialogManger.Instance.Open<CommonMsgDialog>(
            dialog => dialog.OnShow(QuillBoxFacade.I18N.GetText("Msg_MoveSafeHouse"), TurnToSafeHouse));
    }

    private void TurnToSafeHouse()
    {
        SmokeFXPrefab.Copy(SceneObject.Parent!.Parent!, smokePlace);
        After(SecondsOfSmoke, () =>
        {
            QuillBoxFacade.NOTIFY.Broadcast(NotifyConfig.CALL_TO_MOVE_SAFE_HOUSE);
            SoundManger.instance.SwitchBgMusic(SoundManger.BG.InGameSafeHouse);
        });
    }
}
