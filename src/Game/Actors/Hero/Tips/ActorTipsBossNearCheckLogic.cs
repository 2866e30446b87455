namespace KeepTheLamp;

/// <summary>Lets the hero warn of a boss that is coming nearer.</summary>
public sealed class ActorTipsBossNearCheckLogic : ActorTipsCheckLogicBasic
{
    private const int StepsLeftToWarn = 10;

    private bool isBossNear;
    private bool hasWarned;

    public ActorTipsBossNearCheckLogic()
    {
        QuillBoxFacade.NOTIFY.AddListener<int>(NotifyConfig.BOSS_MOVE_DURING_PLAYER_IN_SCENE, OnReceiveBossMoveNotify);

        // Once the boss has arrived, the hero no longer warns that it is near.
        QuillBoxFacade.NOTIFY.AddListener(NotifyConfig.BOSS_ARRIVED_AT_PLAYER_SCENE, () => isBossNear = false);
    }

    protected override bool IsCanShow()
    {
        var isNear = isBossNear;
        isBossNear = false;
        hasWarned |= isNear;
        return isNear;
    }

    // If the boss can't get into the house, there is only one warning.
    private void OnReceiveBossMoveNotify(int stepsLeft) =>
        isBossNear |= stepsLeft <= StepsLeftToWarn && !(hasWarned && Home.KeepsBossesOut);
}
