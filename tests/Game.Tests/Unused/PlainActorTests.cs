/*
 * Runs behaviour trees written as XML on an actor that has little more than a body. Run places the
 * actor at x = 5, gives its tree the attributes and the hero as variables, and collects in struck
 * what the tree sends as ATTACK_TARGET. The tests then step the game and look at struck or at what
 * has moved.
 */
using System.Text;
using KeepTheLamp.Engine.Trees;
using KeepTheLamp.Tests.Actors;

namespace KeepTheLamp.Tests.Unused;

/// <summary>An actor without a holder component: its behaviour tree keeps everything in variables.</summary>
public sealed class PlainActorTests : CorridorTest
{
    /// <summary>
    /// Shared by the tasks that choose the victim and check it again, so that both search by the
    /// same rules.
    /// </summary>
    private const string Search = """
        vo="$vo" aimTarget="$aim" attackTarget="$victim" actorTagList="GoodGuy;Door" obstacleTagList="Wall" searchLayer="Actor;PhysicStaicBlock"
        """;

    private readonly List<object?> struck = [];

    [TestCase("", 0, ExpectedResult = "GoodGuy", TestName = "It walks up to the hero")]
    [TestCase("Door", 0, ExpectedResult = "Door", TestName = "Or to the door before him")]
    [TestCase("Wall", 0, ExpectedResult = null, TestName = "A wall stops it")]
    [TestCase("", Upstairs, ExpectedResult = null, TestName = "Nobody is struck through a ceiling")]
    public string? Strikes(string between, float heroY)
    {
        hero.Transform.Position = new Vector2(0, heroY);
        if (between != "") Block(new Vector2(2, 1), new Vector2(0.3f, 2.2f), between);
        // The tasks follow each other: the first fills $victim, the loop walks until the victim is
        // in range, and the choice is checked again before the blow is sent.
        Run($"""
            <EvaluateCurrentAttackTarget {Search}/>
            <Until>
              <IsTargetInRange vo="$vo" target="$victim" rangeType="ATTACK_RANGE" isCheckSameFloor="true"/>
              <KeepMoveActor vo="$vo" target="$victim"/>
            </Until>
            <IsNoNeedChangeAttackTarget {Search}/>
            <SendEventBD eventKey="ATTACK_TARGET" argument1="$victim"/>
            """);
        // At speed 2 and with a range of 1.5 the actor needs about 3.5 / 2 = 1.75 seconds to come
        // near enough to a hero at 0, well within these 4.
        game.Step(4);
        // The pattern asks for exactly one blow; none or several give null.
        return struck is [SceneObject victim] ? victim.Tag : null;
    }

    [TestCase("""<IsTrigger trigger="$go"/>""")]
    [TestCase("""<HasReceivedAnimationEvent eventKey="ATTACK_FINISH"/>""")]
    public void News_that_comes_between_two_questions_counts_once(string question)
    {
        var tree =
            Run($"""<Loop><Try>{question}<SendEventBD eventKey="ATTACK_TARGET" argument1="$aim"/></Try><Wait seconds="0.1"/></Loop>""");
        // The tree asks about every 0.1 seconds, so at 0.25 the news falls between two questions.
        // Several more questions follow in the next second, and just one of them may find it.
        game.Step(0.25f);
        tree.SetVariable("go", true);
        tree.SendEvent("ATTACK_FINISH");
        game.Step(1);

        Assert.That(struck, Has.Count.EqualTo(1));
    }

    [Test]
    public void A_tree_can_walk_and_animate_another_object()
    {
        var puppet = Block(new Vector2(-5, 0), new Vector2(1, 0.2f), layer: GlobalConfig.LAYER_ACTOR);
        puppet.AddComponent<Body>().canTurn = false;
        var figure = ObjectReader.ReadTemplate("Figure", """
            <Object name="Figure">
              <Animator machine="Animation/Actors/Hero"/><BDAnimationEventProxy/><SoundFxAnimatorProxy/>
              <Use template="Prefab/Actor/Looks/Player0"/>
            </Object>
            """).Copy();
        var tree = Run("""
            <AnimationSetIntValueBD targetGameObject="$figure" paramaterName="weaponType" intValue="2"/>
            <KeepMoveActor targetGameObject="$puppet" vo="$vo" target="$aim"/>
            """);
        // The tasks refer to both objects as variables, so these are set before the game is
        // stepped.
        tree.SetVariable("puppet", puppet);
        tree.SetVariable("figure", figure);
        game.Step(1);

        Assert.That(puppet.Transform.Position.X, Is.GreaterThan(-4));
        // The tree's own actor stays where it was, since targetGameObject names the one that walks
        // in its place.
        Assert.That(tree.Transform.Position.X, Is.EqualTo(5).Within(0.01));
        Assert.That(figure.GetComponent<Animator>()!.GetInt("weaponType"), Is.EqualTo(2));
    }

    private BehaviorTree Run(string tasks)
    {
        struck.Clear();
        var actor = Block(new Vector2(5, 0), new Vector2(1, 0.2f), layer: GlobalConfig.LAYER_ACTOR);
        actor.AddComponent<Body>().canTurn = false;
        var tree = actor.AddComponent<BehaviorTree>();
        tree.tree = TreeReader.Read("Plain", Encoding.UTF8.GetBytes($"<Tree>{tasks}</Tree>"));
        tree.SetVariable("vo", new ActorAttributeData { attackRange = 1.5f, chaseRange = 10, moveSpeedX = 2 });
        tree.SetVariable("aim", hero.SceneObject);
        tree.RegisterEvent<object?>("ATTACK_TARGET", struck.Add);
        return tree;
    }
}
