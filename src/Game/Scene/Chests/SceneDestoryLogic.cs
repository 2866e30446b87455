namespace KeepTheLamp;

/// <summary>Counts how much of the building has been searched when the player leaves it.</summary>
public sealed class SceneDestoryLogic : Component
{
    // By the time the scene goes, another building may be the one to enter.
    private BuildingVo? building;

    protected override void OnStart()
    {
        building = Current.Building;
        Listen(QuillBoxFacade.NOTIFY.On(NotifyConfig.GAME_SCENE_QUIT), Count);
    }

    protected override void OnDestroy() => Count();

    private void Count()
    {
        if (!App.IsQuitting) building?.CalculateDiscoveredRate();
    }
}
