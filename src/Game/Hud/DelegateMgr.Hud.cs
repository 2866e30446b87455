namespace KeepTheLamp;

public sealed partial class DelegateMgr
{
    public readonly Signal changeGameDataTime = new();
    public readonly Signal pointDownFireButton = new();

    public readonly Signal<short> playerMove = new();

    public readonly Signal<bool, InteractionKind, Action?> updateInteraction = new();

    public readonly Signal<float> changeCameraSize = new();
}
