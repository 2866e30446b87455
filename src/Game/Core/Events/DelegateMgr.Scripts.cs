namespace KeepTheLamp;

// Only scripts have a use for these: the game itself doesn't send them, or doesn't listen.
public sealed partial class DelegateMgr
{
    /// <summary>Sent in each frame in which the hero has moved. The game doesn't listen.</summary>
    public readonly Signal playerPostionChange = new();

    /// <summary>Story mode: the server has refused the end of a fight. The value is always false, and the game doesn't listen.</summary>
    public readonly Signal<bool> onTaskBattleRet = new();

    /// <summary>Sent before the safe house is built anew. The game doesn't listen.</summary>
    public readonly Signal clearSafeHouseRoadBloke = new();

    /// <summary>Hides the sign that an advert is being loaded. The game doesn't send it.</summary>
    public readonly Signal adShow = new();

    // The game neither sends these nor listens.
    public readonly Signal PlayerReviveListener = new();
    public readonly Signal updateStrengthSelect = new();
    public readonly Signal combatAniEndNotify = new();
    public readonly Signal<int> activityUIRefresh = new();
    public readonly Signal<EquipType> heroEquipTypeRefresh = new();
}
