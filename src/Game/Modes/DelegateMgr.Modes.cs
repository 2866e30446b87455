namespace KeepTheLamp;

public sealed partial class DelegateMgr
{
    /// <summary>Story mode: the map at home shows another chapter.</summary>
    public readonly Signal ChangeCharpterListener = new();

    /// <summary>Story mode: the fight is won.</summary>
    public readonly Signal combatWin = new();

    /// <summary>Story mode: the hero has found something, or has talked to somebody, that the fight sent him for.</summary>
    public readonly Signal finishSubTask = new();

    /// <summary>Story mode: how many places are won has changed, or has come from the server.</summary>
    public readonly Signal hightMapIndexChange = new();

    /// <summary>Defence night: another second until the next wave.</summary>
    public readonly Signal onDefendTimeUpdate = new();

    /// <summary>Defence night: the hero has picked up supplies for the cannons, or has handed them over.</summary>
    public readonly Signal onUpdatePickUpItem = new();

    /// <summary>Defence night: the hero has come to a cannon, or has left it.</summary>
    public readonly Signal onNearCannonChange = new();

    /// <summary>Defence night: it is won or lost.</summary>
    public readonly Signal onDefendGameEnd = new();

    /// <summary>On the pilot's chart another city is chosen.</summary>
    public readonly Signal changeChoiceMap = new();

    /// <summary>The server has told what stands on this platform of the safe house.</summary>
    public readonly Signal<int> onCannonInfoUpdate = new();

    /// <summary>Defence night: this line above the scene has a new number.</summary>
    public readonly Signal<DefendUIUpdateType> onDefendInfoUpdate = new();

    /// <summary>Defence night: the zombie with this <see cref="ZombieObjectHolder.guid"/> is gone.</summary>
    public readonly Signal<int> dFZombieDie = new();

    /// <summary>
    /// A talk has been read to its end, or the guide points at the skill button. The other two values are always true and 0.
    /// </summary>
    public readonly Signal<DefendGuideBrocastType, bool, int> onDefendGuideBrocast = new();

    /// <summary>True hides the controls and bars over the scene, false brings them back.</summary>
    public readonly Signal<bool> onHideMianUI = new();

    /// <summary>True keeps fingers off the whole screen, false lets them back.</summary>
    public readonly Signal<bool> onDisableUI = new();

    /// <summary>Defence night: true lets the morning in, from the left if the other value is true too; false ends that.</summary>
    public readonly Signal<bool, bool> playDfWinEffect = new();
}
