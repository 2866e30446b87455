using KeepTheLamp.Tests.Actors;

namespace KeepTheLamp.Bench;

/// <summary>Strolls up and down a floor, so that the dead there have somebody to notice, follow and bite.</summary>
internal sealed class Bait : Component
{
    private const float Stroll = 13;

    public static void Make(float y) => Decoy.Make(new Vector2(0, y)).SceneObject.AddComponent<Bait>();

    protected override void OnFixedStep() => Transform.Position = Transform.Position with { X = Stroll * MathF.Sin((float)Time.Now / 8) };
}
