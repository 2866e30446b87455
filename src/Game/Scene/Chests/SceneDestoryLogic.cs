namespace KeepTheLamp;

/// <summary>Counts how much of the building has been searched when the player leaves it.</summary>
public sealed class SceneDestoryLogic : Component
{
    // Noted at the beginning: when the scene ends, the player may already be entering another building.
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
