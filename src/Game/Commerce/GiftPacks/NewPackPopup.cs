namespace KeepTheLamp;

/// <summary>
/// Opens the screen of gift packs when there is a new one. It waits for a quiet moment in which the player could have pressed the
/// button himself, so it keeps out of fights, talks and guides, and catches no key that was meant for something else.
/// </summary>
public sealed class NewPackPopup : Component
{
    /// <summary>How long it has to be quiet. This is longer than the pause before a talk or between two steps of a guide.</summary>
    private const float QuietSeconds = 2.5f;

    public Shortcut packButton;

    private bool isDue;
    private float quietFor;

    private static bool IsPlayerBusy =>
        Input.Strokes.Count + Input.Touches.Count > 0 || GameVariable.StickDirection != 0
        || UIMgr.Instance.GetOpenUICount() + QBDialogManger.Instance.GetOpenUICount() > 0
        || GameVariable.isBattleState
        || Tools.Instance.GetPlayerObjectHolder()?.CurrentCommand?.commandType != PlayerCommandArgBD.COMMAND_TYPE.IDEL;

    private static bool IsEnemyAbout =>
        SceneObject.FindAll<ZombieObjectHolder>().Exists(actor => !actor.IsDead() && Tools.Instance.CheckIsEmeny(actor.SceneObject));

    protected override void OnActive()
    {
        Listen(DelegateMgr.Instance.onGiftPackUpdate, LookForNewPack);
        LookForNewPack();
    }

    protected override void OnFrame()
    {
        // Opened once, even if several packs are new.
        if (UIMgr.Instance.CheckUIIsOpen(nameof(GiftPackUI))) isDue = false;
        if (!isDue) return;

        quietFor = IsPlayerBusy || !packButton.IsInReach ? 0 : quietFor + Time.Delta;
        if (quietFor < QuietSeconds) return;

        quietFor = 0;
        if (!IsEnemyAbout) UIMgr.Instance.Open<GiftPackUI>();
    }

    private void LookForNewPack() =>
        (isDue, quietFor) = (VoManger.instance.giftPackVo.giftPackList.Exists(pack => !pack.curTriggerShow), 0);
}
