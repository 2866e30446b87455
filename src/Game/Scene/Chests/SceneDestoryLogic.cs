namespace KeepTheLamp;

/// <summary>Counts how much of the building has been searched when the player leaves it.</summary>
public sealed class SceneDestoryLogic : Component
{
    // By the time the scene goes, another building may be the one to enter.
    private BuildingVo? building;

    protected override void OnStart() => building = VoManger.instance.mapVo.CurrentEnterBuildVo;

    protected override void OnDestroy()
    {
        if (!App.IsQuitting) building?.CalculateDiscoveredRate();
    }
}
