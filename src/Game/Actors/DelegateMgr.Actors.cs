namespace KeepTheLamp;

// Signals for what the hero does.
public sealed partial class DelegateMgr
{
    /// <summary>Sent in each frame in which the hero has moved to the left or right.</summary>
    public readonly Signal playerPostionXChange = new();

    /// <summary>The survival hero has been drawn in the clothes that he wears now, or the power suit has gone on or off.</summary>
    public readonly Signal playerUpdateEquipFinish = new();

    /// <summary>The player's skills have changed, or have come from the server.</summary>
    public readonly Signal onSkillDataUpdate = new();

    /// <summary>The power suit has used or got power or bullets.</summary>
    public readonly Signal onIronManPowerRefresh = new();

    /// <summary>Story mode: the hero has thrown or used up one item of this id, so it comes off its slot.</summary>
    public readonly Signal<int> userItemSuccess = new();

    /// <summary>Story mode: a zombie or a person has died, and is still on the lists of <see cref="EntityMgr"/>.</summary>
    public readonly Signal<ZombieObjectHolder> zombieDieNotify = new();

    /// <summary>The zombies within this distance of this place no longer take the hero for one of them.</summary>
    public readonly Signal<Transform, float> clearSmellyEffect = new();

    /// <summary>True when the camera leaves the hero to show a boss that he has called, false when it is back.</summary>
    public readonly Signal<bool> playCameraEffect = new();
}
