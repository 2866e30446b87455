namespace KeepTheLamp;

// Only scripts have a use for these: the game itself doesn't send them, or doesn't listen.
public sealed partial class DelegateMgr
{
    /// <summary>In each frame in which the hero has moved. Nobody listens.</summary>
    public readonly Signal playerPostionChange = new();

    /// <summary>Story mode: the server has refused the end of a fight. The value is always false, and nobody listens.</summary>
    public readonly Signal<bool> onTaskBattleRet = new();

    /// <summary>Takes away the sign that an advert is being loaded. Nobody sends it.</summary>
    public readonly Signal adShow = new();
}
