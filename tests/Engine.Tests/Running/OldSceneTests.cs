/*
 * Checks that leaving a scene cuts the ties between its objects, so that holding the room keeps
 * neither its parent nor its child in memory, and that a scratch list lets go of what was put into
 * it.
 */
using System.Runtime.CompilerServices;

namespace KeepTheLamp.Engine.Tests.Running;

public sealed class OldSceneTests
{
    [Test]
    public void Neither_one_object_that_is_still_held_nor_a_scratch_list_keeps_it_in_memory()
    {
        using var content = new ContentFixture(("Scenes/House.xml", "<Scene/>"));
        using var game = TestGame.Load("House");
        var found = Scenes.ScratchList<SceneObject>();
        var (room, others) = Furnish(found);

        game.GoElsewhere();
        GC.Collect();

        Assert.That(others.Count(other => other.IsAlive), Is.Zero);
        // Without these calls the collector could treat both as unused before the check, and the
        // test would pass without proving anything.
        GC.KeepAlive(room);
        GC.KeepAlive(found);
    }

    // A method of its own, so that no variable of the test keeps the objects in memory.
    [MethodImpl(MethodImplOptions.NoInlining)]
    private static (SceneObject Room, WeakReference[] Others) Furnish(List<SceneObject> found)
    {
        var house = new SceneObject("House");
        var room = new SceneObject("Room", house);
        var bed = new SceneObject("Bed", room);
        found.Add(bed);
        return (room, [new(house), new(bed)]);
    }
}
