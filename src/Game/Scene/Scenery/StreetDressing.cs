namespace KeepTheLamp;

/// <summary>
/// Gives each ambush other houses and other wrecks, and shows nothing twice at a time. Nobody comes back to a street, so
/// nothing has to be remembered.
/// </summary>
public sealed class StreetDressing : Component
{
    protected override void OnStart()
    {
        var turn = new Random(Current.Run.date.secondFromStart).Next(1000);
        foreach (var piece in SceneObject.GetComponentsBelow<OneOf>()) piece.Show(turn++);
    }
}
