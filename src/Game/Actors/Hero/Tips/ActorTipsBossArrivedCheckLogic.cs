namespace KeepTheLamp;

/// <summary>Lets the hero say that a boss has come into the scene.</summary>
public sealed class ActorTipsBossArrivedCheckLogic : ActorTipsCheckLogicBasic
{
    private bool hasBossArrived;

    public ActorTipsBossArrivedCheckLogic() =>
        QuillBoxFacade.NOTIFY.AddListener(NotifyConfig.BOSS_ARRIVED_AT_PLAYER_SCENE, () => hasBossArrived = true);

    protected override bool IsCanShow() => hasBossArrived;
}
