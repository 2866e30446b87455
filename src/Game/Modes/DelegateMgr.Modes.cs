namespace KeepTheLamp;

public sealed partial class DelegateMgr
{
    public readonly Signal ChangeCharpterListener = new();
    public readonly Signal combatWin = new();
    public readonly Signal finishSubTask = new();
    public readonly Signal hightMapIndexChange = new();
    public readonly Signal onDefendTimeUpdate = new();
    public readonly Signal onUpdatePickUpItem = new();
    public readonly Signal onNearCannonChange = new();
    public readonly Signal onDefendGameEnd = new();
    public readonly Signal changeChoiceMap = new();

    public readonly Signal<int> onCannonInfoUpdate = new();

    public readonly Signal<DefendUIUpdateType> onDefendInfoUpdate = new();

    public readonly Signal<int> dFZombieDie = new();

    public readonly Signal<DefendGuideBrocastType, bool, int> onDefendGuideBrocast = new();

    public readonly Signal<bool> onHideMianUI = new();

    public readonly Signal<bool> onDisableUI = new();

    public readonly Signal<bool, bool> playDfWinEffect = new();
}
