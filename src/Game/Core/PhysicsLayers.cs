using System.Diagnostics.CodeAnalysis;
using System.Runtime.CompilerServices;
using static KeepTheLamp.GlobalConfig;

namespace KeepTheLamp;

/// <summary>Who gets in whose way.</summary>
internal static class PhysicsLayers
{
    [ModuleInitializer]
    [SuppressMessage("Usage", "CA2255", Justification = "It has to hold before the first object stands anywhere, in tests and tools too.")]
    internal static void Arrange()
    {
        // In a corridor everybody has to get past everybody.
        Physics.Ignore(LAYER_ACTOR, LAYER_ACTOR);
        Physics.Ignore(LAYER_GAMESCENE, LAYER_GAMESCENE);
        Physics.Ignore(LAYER_ACTOR, LAYER_GAMESCENE);

        // Whatever flies about only looks good. It needs a floor, and nobody trips over it.
        foreach (var other in new[]
        {
            LAYER_EFFECT, LAYER_ACTOR, LAYER_GAMESCENE, LAYER_ITEM_PHYSIC_BLOCK, LAYER_SPECIAL, LAYER_BULLET, LAYER_ACTORUI,
        })
            Physics.Ignore(LAYER_EFFECT, other);
    }
}
