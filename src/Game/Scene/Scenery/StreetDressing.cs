namespace KeepTheLamp;

/// <summary>Gives each ambush other houses and other wrecks. Nobody comes back to a street, so nothing has to be remembered.</summary>
public sealed class StreetDressing : Component
{
    protected override void OnStart()
    {
        var chance = new Random(Current.Run.date.secondFromStart);
        foreach (var piece in SceneObject.GetComponentsBelow<OneOf>()) piece.Show(chance.Next());

        // Not left to chance: no house is like the one next door.
        var turn = chance.Next(1000);
        foreach (var house in SceneObject.Find("Houses")!.GetComponentsBelow<OneOf>())
            house.Show(turn += chance.Next(1, house.images.Count));
    }
}
