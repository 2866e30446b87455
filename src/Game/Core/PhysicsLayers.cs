using System.Diagnostics.CodeAnalysis;
using System.Runtime.CompilerServices;
using static KeepTheLamp.GlobalConfig;

namespace KeepTheLamp;

/// <summary>Sets which kinds of objects pass through each other.</summary>
internal static class PhysicsLayers
{
    [ModuleInitializer]
    [SuppressMessage("Usage", "CA2255", Justification = "It has to hold before the first object stands anywhere, in tests and tools too.")]
    internal static void Arrange()
    {
        // Actors have to get past each other in a corridor.
        Physics.Ignore(LAYER_ACTOR, LAYER_ACTOR);
        Physics.Ignore(LAYER_GAMESCENE, LAYER_GAMESCENE);
        Physics.Ignore(LAYER_ACTOR, LAYER_GAMESCENE);

        // Flying scraps are only decoration. They fall on the floor, and everything else passes through them.
        foreach (var other in new[]
        {
            LAYER_EFFECT, LAYER_ACTOR, LAYER_GAMESCENE, LAYER_ITEM_PHYSIC_BLOCK, LAYER_SPECIAL, LAYER_BULLET, LAYER_ACTORUI,
        })
            Physics.Ignore(LAYER_EFFECT, other);
    }
}
