namespace KeepTheLamp;

/// <summary>
/// Runs the airport fight. It begins with the switch of the runway; from then on the zombies come at the times of the table.
/// </summary>
public sealed class FinalFightManger : Component
{
    /// <summary>The areas where zombies appear, one after the other in turn.</summary>
    public BoxCollider[] dropZombieAreas = [];

    public SceneObject actorRoot;

    // The two ends of the scene
    public Transform edge;
    public Transform edgeEnd;

    private readonly List<FinalFightDropZombieProxy> drops = [];
    private double startTime;
    private bool isRunning;
    private int nextArea;

    private static QBNotification Notify => QuillBoxFacade.NOTIFY;

    /// <summary>Asks whether the switch of the runway is to be thrown, which begins the fight.</summary>
    public static void AskToBegin() => QBDialogManger.Instance.Open<CommonMsgDialog>(dialog => dialog.OnShow(
        QuillBoxFacade.I18N.GetText("Msg_Confrim_FinalFight"), () => Notify.Broadcast(NotifyConfig.FINAL_FIGHT_START)));

    protected override void OnStart()
    {
        AirMgr.Instance.Clear();
        (SceneMgr.Instance.StartPos, SceneMgr.Instance.EndPos) = (edge.Position, edgeEnd.Position);
        for (var id = 1; id <= AirConfig.Instance.GetAirInfos().Length; id++)
            drops.Add(new FinalFightDropZombieProxy(id, Place));

        Listen(Notify.On(NotifyConfig.FINAL_FIGHT_START), OnFightStart);
        Listen(Notify.On(NotifyConfig.FINAL_FIGHT_END), OnFightEnd);
        Listen(Notify.On(NotifyConfig.IN_GAME_NOTIFY_PLAYER_DIED), OnPlayerDied);
    }

    protected override void OnFrame()
    {
        if (!isRunning) return;
        foreach (var proxy in drops) proxy.Tick((float)(Time.Now - startTime));
    }

    protected override void OnDestroy() => VoManger.instance.blackBoard.isDuringFinalFight = false;

    private void OnFightStart()
    {
        if (VoManger.instance.blackBoard.isDuringFinalFight) return;

        SoundManger.instance.SwitchBgMusic(SoundManger.BG.AirPortFight);
        GameLogicUtils.CreateZomieCommingEffectOnScene();
        (isRunning, startTime) = (true, Time.Now);
        VoManger.instance.blackBoard.isDuringFinalFight = true;
    }

    private void OnFightEnd()
    {
        isRunning = false;
        // Noted now, since the server is told only after the ending, and the game may be closed before that.
        Current.Run.wonRound = RoundMgr.Instance.GetCurRoundID();
        VoManger.instance.Save();
        GameStatistics.instance.CustomEvent("GameFinish", ("Day", $"{Current.Run.date.day}"));
    }

    // This is also sent when the player only changes to another hero. Then the run is still valid.
    private void OnPlayerDied() => isRunning &= Current.Run.isValidData;

    private SceneObject Place(ObjectTemplate template)
    {
        var area = dropZombieAreas[nextArea++ % dropZombieAreas.Length].Bounds;
        var place = new Vector2(Dice.Range(area.Min.X, area.Max.X), area.Center.Y);
        return template.Copy(actorRoot, actorRoot.Transform.PointToLocal(place));
    }
}
