/*
 * Gives animation tests a doll to move and a component that hears its events. A test calls Make
 * with the text of a state machine, which loads the doll from a ContentFixture and sets animator,
 * then lets time pass with Pass and looks at Piece or Heard. Make has to be called in each test,
 * since End disposes the content that it creates.
 */
namespace KeepTheLamp.Engine.Tests.Animation;

public sealed class Listener : Component
{
    public readonly List<string> heard = [];

    public void Hear(string what) => heard.Add(what);

    public void Count(int number) { }

    /// <summary>
    /// Starts the current state at another place from within an event, while the animator is still
    /// at work.
    /// </summary>
    public void SkipTo(float progress)
    {
        heard.Add("skip");
        var animator = GetComponent<Animator>()!;
        animator.Play(animator.StateName, progress);
    }

    public void Vanish() => SceneObject.Destroy();
}

/// <summary>Base of animation tests: an object with a few limbs, and a state machine that the test writes itself.</summary>
public abstract class AnimatedTest
{
    private const string Doll = """
        <Object name="Skeleton">
          <Object name="torso" position="0,1"/><Object name="arm" position="0,2" angle="10"/>
          <Object name="hand" position="1,2"><Sprite/></Object>
        </Object>
        """;

    protected Animator animator;
    private ContentFixture content;

    protected List<string> Heard => animator.GetComponent<Listener>()!.heard;

    [SetUp]
    public void Begin()
    {
        // Has to happen before Make loads the template, which names Listener as a component.
        ComponentTypes.Add(typeof(Listener).Assembly);
        World.Reset();
    }

    [TearDown]
    public void End() => content.Dispose();

    protected static void Pass(int frames)
    {
        for (var i = 0; i < frames; i++) World.Step(1 / 60f);
    }

    protected void Make(string machine, string fields = "", string body = Doll, params (string, string)[] files)
    {
        var template = $"""<Object name="Doll"><Animator machine="Doll" {fields}/><Listener/>{body}</Object>""";
        content = new ContentFixture([("Doll.anim", machine), ("Doll.xml", template), .. files]);
        animator = Resources.Load<ObjectTemplate>("Doll")!.Copy<Animator>();
    }

    /// <summary>
    /// The path starts below Skeleton, so this works only with a body that has one, as Doll does.
    /// </summary>
    protected Transform Piece(string name) => animator.SceneObject.Find("Skeleton/" + name)!.Transform;
}
