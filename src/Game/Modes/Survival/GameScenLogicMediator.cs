namespace KeepTheLamp;

/// <summary>Makes the present building the player's safe house.</summary>
public sealed class GameScenLogicMediator : QBMediatorBasic
{
    public override void RegisterEvent() => QuillBoxFacade.NOTIFY.AddListener(NotifyConfig.CALL_TO_MOVE_SAFE_HOUSE, OnReceiveMoveSafeHouse);

    private static void OnReceiveMoveSafeHouse()
    {
        var map = Current.Map;
        if (map.CurrentEnterBuildVo is not { } here) return;

        foreach (var building in map.allBuildingVoList) building.isSetAsSafeHouse = false;
        here.isSetAsSafeHouse = true;
        QuillBoxFacade.NOTIFY.Broadcast(NotifyConfig.BUILDING_VO_SAFE_HOUSE_CHANGE);
    }
}
