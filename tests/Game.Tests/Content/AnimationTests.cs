/*
 * Checks that animation data fits the code and the objects it drives. One test loads the state
 * machines and looks for the methods they call among the registered component types, the other
 * walks through templates and scenes and asks each Animator for its faults. OpenContent has to run
 * first, because the tests find types and content through the shared ComponentTypes and Resources.
 */
using System.Xml.Linq;

namespace KeepTheLamp.Tests.Content;

public sealed class AnimationTests : TableCheck
{
    [SetUp]
    public void OpenContent()
    {
        ComponentTypes.Add(typeof(GlobalConfig).Assembly);
        Resources.Folder = new ContentFolder(ContentFolder.Locate());
    }

    [Test]
    public void All_machines_load_and_call_methods_that_exist()
    {
        var components = ComponentTypes.Names.Select(name => ComponentTypes.Find(name)!).ToList();
        // Opened before the loads, so that errors logged while a machine is being read are caught
        // and turned into faults after the loop.
        using var log = new HeardLog();
        foreach (var path in Resources.PathsOf(typeof(StateMachine)))
        {
            // A machine that loads as null has no calls to check and must not stop the loop.
            foreach (var call in Resources.Load<StateMachine>(path)?.Calls ?? [])
            {
                if (call.FindFault(components) is { } fault) faults.Add(path, fault);
            }
        }
        foreach (var error in log.Errors) faults.Add("Machine", error);
    }

    [Test]
    public void Every_animator_has_the_pieces_and_methods_that_its_machine_names()
    {
        foreach (var path in Resources.PathsOf(typeof(ObjectTemplate)))
        {
            // Inactive objects are searched too, since an animator on one of them can still be
            // switched on later.
            foreach (var animator in RootsOf(path).SelectMany(root => root.GetComponentsBelow<Animator>(inactiveToo: true)))
            {
                foreach (var fault in animator.FindFaults()) faults.Add($"{path}.xml {animator.SceneObject.Name}", fault);
            }
        }
    }

    /// <summary>The outermost objects of a template or a scene. Other files hold no objects.</summary>
    private static SceneObject[] RootsOf(string path) => XElement.Parse(Resources.ReadText(path, ".xml")!).Name.LocalName switch
    {
        "Object" or "Use" => Resources.Load<ObjectTemplate>(path) is { } template ? [template.Root] : [],
        "Scene" => ObjectReader.ReadScene(path + ".xml", Resources.ReadText(path, ".xml")!),
        _ => [],
    };
}
