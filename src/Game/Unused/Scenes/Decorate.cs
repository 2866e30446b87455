namespace KeepTheLamp;

/// <summary>Is cleared away once the city is won.</summary>
public sealed class Decorate : Component
{
    protected override void OnStart() => SceneObject.SetActive(!GameVariable.FinishGame);
}
