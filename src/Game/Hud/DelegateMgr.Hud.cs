namespace KeepTheLamp;

public sealed partial class DelegateMgr
{
    public Action? changeGameDataTime;
    public Action? pointDownFireButton;

    public delegate void PlayerMove(short direction);
    public PlayerMove? playerMove;

    public delegate void UpdateInteraction(bool show, InteractionKind kind, Action? action);
    public UpdateInteraction? updateInteraction;

    public delegate void ChangeCameraSize(float size);
    public ChangeCameraSize? changeCameraSize;
}
