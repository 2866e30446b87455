namespace KeepTheLamp;

public sealed partial class DelegateMgr
{
    public Action? ChangeCharpterListener;
    public Action? combatWin;
    public Action? finishSubTask;
    public Action? hightMapIndexChange;
    public Action? onDefendTimeUpdate;
    public Action? onUpdatePickUpItem;
    public Action? onNearCannonChange;
    public Action? onDefendGameEnd;
    public Action? changeChoiceMap;

    public delegate void OnCannonInfoUpdate(int indexId);
    public OnCannonInfoUpdate? onCannonInfoUpdate;

    public delegate void OnDefendInfoUpdate(DefendUIUpdateType type);
    public OnDefendInfoUpdate? onDefendInfoUpdate;

    public delegate void DFZombieDie(int guid);
    public DFZombieDie? dFZombieDie;

    public delegate void OnDefendGuideBrocast(DefendGuideBrocastType type, bool isActive, int param);
    public OnDefendGuideBrocast? onDefendGuideBrocast;

    public delegate void OnHideMianUI(bool isShow);
    public OnHideMianUI? onHideMianUI;

    public delegate void OnDisableUI(bool isDisable);
    public OnDisableUI? onDisableUI;

    public delegate void PlayDfWinEffect(bool isPlay, bool isLeft);
    public PlayDfWinEffect? playDfWinEffect;
}
