namespace KeepTheLamp;

/// <summary>
/// Gives the street of each ambush other houses and wrecks, none of them twice. Nobody comes back to a street, so
/// nothing has to be saved.
/// </summary>
public sealed class StreetDressing : Component
{
    protected override void OnStart()
    {
        var turn = new Random(Current.Run.date.secondFromStart).Next(1000);
        foreach (var piece in SceneObject.GetComponentsBelow<OneOf>()) piece.Show(turn++);
    }
}
