namespace KeepTheLamp;

// Signals for fights, places and defence nights.
public sealed partial class DelegateMgr
{
    /// <summary>Story mode: the map at home shows another chapter.</summary>
    public readonly Signal ChangeCharpterListener = new();

    /// <summary>Story mode: the fight is won.</summary>
    public readonly Signal combatWin = new();

    /// <summary>Story mode: the hero has found something, or has talked to somebody, that the fight sent him for.</summary>
    public readonly Signal finishSubTask = new();

    /// <summary>Story mode: the number of won places has changed, or has come from the server.</summary>
    public readonly Signal hightMapIndexChange = new();

    /// <summary>Defence night: a pause between two waves has begun or ended.</summary>
    public readonly Signal onDefendTimeUpdate = new();

    /// <summary>Defence night: the hero has picked up supplies for the cannons, or has handed them over.</summary>
    public readonly Signal onUpdatePickUpItem = new();

    /// <summary>Defence night: the hero has come to a cannon, or has left it.</summary>
    public readonly Signal onNearCannonChange = new();

    /// <summary>Defence night: it is won or lost.</summary>
    public readonly Signal onDefendGameEnd = new();

    /// <summary>Another city is chosen on the pilot's map.</summary>
    public readonly Signal changeChoiceMap = new();

    /// <summary>The server has sent the cannon of this platform of the safe house.</summary>
    public readonly Signal<int> onCannonInfoUpdate = new();

    /// <summary>Defence night: this figure above the scene has changed.</summary>
    public readonly Signal<DefendUIUpdateType> onDefendInfoUpdate = new();

    /// <summary>Defence night: the zombie with this <see cref="ZombieObjectHolder.guid"/> is gone.</summary>
    public readonly Signal<int> dFZombieDie = new();

    /// <summary>
    /// A talk has been read to its end, or the guide points at the skill button. The other two values are always true and 0.
    /// </summary>
    public readonly Signal<DefendGuideBrocastType, bool, int> onDefendGuideBrocast = new();

    /// <summary>True hides the controls and bars over the scene, false brings them back.</summary>
    public readonly Signal<bool> onHideMianUI = new();

    /// <summary>True stops all touches, false allows them again.</summary>
    public readonly Signal<bool> onDisableUI = new();

    /// <summary>Defence night: true shows the light of the morning, from the left if the second value is true; false ends it.</summary>
    public readonly Signal<bool, bool> playDfWinEffect = new();
}
