using System.Text;
using KeepTheLamp.Engine.Trees;

namespace KeepTheLamp.Tests.Actors;

/// <summary>An actor without a holder, whose tree keeps everything in variables.</summary>
public sealed class PlainActorTests : CorridorTest
{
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
        Run($"""
            <EvaluateCurrentAttackTarget {Search}/>
            <Until>
              <IsTargetInRange vo="$vo" target="$victim" rangeType="ATTACK_RANGE" isCheckSameFloor="true"/>
              <KeepMoveActor vo="$vo" target="$victim"/>
            </Until>
            <IsNoNeedChangeAttackTarget {Search}/>
            <SendEventBD eventKey="ATTACK_TARGET" argument1="$victim"/>
            """);
        game.Step(4);
        return struck is [SceneObject victim] ? victim.Tag : null;
    }

    [TestCase("""<IsTrigger trigger="$go"/>""")]
    [TestCase("""<HasReceivedAnimationEvent eventKey="ATTACK_FINISH"/>""")]
    public void News_that_comes_between_two_questions_counts_once(string question)
    {
        var tree =
            Run($"""<Loop><Try>{question}<SendEventBD eventKey="ATTACK_TARGET" argument1="$aim"/></Try><Wait seconds="0.1"/></Loop>""");
        game.Step(0.25f);
        tree.SetVariable("go", true);
        tree.SendEvent("ATTACK_FINISH");
        game.Step(1);

        Assert.That(struck, Has.Count.EqualTo(1));
    }

    [TestCase("""argument2="$aim" """, ExpectedResult = 0)]
    [TestCase("""argument1="$aim" argument3="$aim" """, ExpectedResult = 1)]
    [TestCase("""argument1="$aim" argument2="$vo" """, ExpectedResult = 2)]
    [TestCase("""argument1="$aim" argument2="$vo" argument3="$aim" """, ExpectedResult = 3)]
    public int The_game_hears_an_event_with_its_arguments_up_to_the_first_gap(string arguments)
    {
        const string news = nameof(BDConfig.EVENT.THROW_ITEM);
        var tree = Run($"""<SendEventBD eventKey="{news}" isSendNotify="true" {arguments}/>""");
        var (bus, count, heard) = (QuillBoxFacade.NOTIFY, -1, false);
        tree.RegisterEvent(news, () => Listen(0, () => bus.AddListener(news, () => heard = true)));
        tree.RegisterEvent<object>(news, _ => Listen(1, () => bus.AddListener<object>(news, _ => heard = true)));
        tree.RegisterEvent<object, object>(news, (_, _) => Listen(2, () => bus.AddListener<object, object>(news, (_, _) => heard = true)));
        tree.RegisterEvent<object, object, object>(
            news, (_, _, _) => Listen(3, () => bus.AddListener<object, object, object>(news, (_, _, _) => heard = true)));
        game.Step(0.1f);

        Assert.That(heard);
        return count;

        // The tree hears first, and the bus takes only one kind of listener for a name.
        void Listen(int sent, Action onTheBus)
        {
            count = sent;
            onTheBus();
        }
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
        tree.SetVariable("puppet", puppet);
        tree.SetVariable("figure", figure);
        game.Step(1);

        Assert.That(puppet.Transform.Position.X, Is.GreaterThan(-4));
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
