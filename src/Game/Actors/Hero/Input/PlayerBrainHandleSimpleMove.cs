namespace KeepTheLamp;

/// <summary>Makes the hero walk by the joystick, or to a tapped place of the floor.</summary>
public sealed class PlayerBrainHandleSimpleMove(PlayerBrainBD brain) : PlayerBrainHandler(brain)
{
    private const float StepAhead = 2;

    /// <summary>A part of the floor where zombies may appear. A tap on it counts as one on the floor.</summary>
    private const string DropArea = "ZombieDropArea";

    // Used again and again, since the joystick gives a command in every frame.
    private readonly PlayerCommandArgBD step = PlayerCommandArgBD.Move(Vector2.Zero);

    public override void Initialize()
    {
        Listen(DelegateMgr.Instance.playerMove, PlayerMove);
        Listen(Gestures.TouchUp, OnClickOnScreen);
    }

    private void PlayerMove(short direction)
    {
        if (Brain.GetNextComand() != null) return;

        step.moveAimPosV3 = Brain.Transform.Position + new Vector2(direction * StepAhead, 0);
        Brain.PushNewCommand(step, resumesLater: false);
    }

    private void OnClickOnScreen(Gesture gesture)
    {
        var picked = gesture.Picked;
        if (gesture.Fingers > 1 || (picked != null && picked.Name != DropArea && picked.Tag != GlobalConfig.TAG_WEAPON)) return;

        Brain.PushNewCommand(PlayerCommandArgBD.Move(gesture.WorldPoint), resumesLater: false);
        Notify.Broadcast(NotifyConfig.GAME_TAP_ON_FLOOR, gesture.WorldPoint);
    }
}
