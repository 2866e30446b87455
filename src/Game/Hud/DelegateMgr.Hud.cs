namespace KeepTheLamp;

// Signals between the HUD and the hero.
public sealed partial class DelegateMgr
{
    /// <summary>The clock over a scene shows another day. It is also sent when the clock first appears.</summary>
    public readonly Signal changeGameDataTime = new();

    /// <summary>The hero has been told to attack, by key or button.</summary>
    public readonly Signal pointDownFireButton = new();

    /// <summary>Sent in each frame in which the joystick or a key makes the hero walk: 1 to the right, -1 to the left.</summary>
    public readonly Signal<short> playerMove = new();

    /// <summary>What the hero can touch from where he stands: whether there is anything, its kind, and what touching it does.</summary>
    public readonly Signal<bool, InteractionKind, Action?> updateInteraction = new();

    /// <summary>The player has zoomed. Half the height that the camera shows now, in units.</summary>
    public readonly Signal<float> changeCameraSize = new();
}
