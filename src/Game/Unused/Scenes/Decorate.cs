namespace KeepTheLamp;

/// <summary>A decoration that vanishes once the city is won.</summary>
public sealed class Decorate : Component
{
    protected override void OnStart() => SceneObject.SetActive(!GameVariable.FinishGame);
}
