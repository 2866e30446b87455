/*
 * Checks the order in which a behaviour tree starts, ticks, aborts and ends its tasks, and how
 * trees deal with variables, events and memory. Most tests build a TreeScene from a few tags, run
 * frames of 0.1 seconds with Play or a single deed with During, and compare the diary as text. The
 * diary is static and is emptied at the start of During, so a result holds only what happened in
 * that call.
 */
using static KeepTheLamp.Engine.Tests.Trees.TreeScene;

namespace KeepTheLamp.Engine.Tests.Trees;

public sealed class TreeTests
{
    /// <summary>
    /// In a diary "+a" is a start, "a" a tick, "-a" an end, "|" the border between frames and "." a
    /// frame without entries. In the first case a answers R, then S, so in the second frame a ends,
    /// b starts and fails, and c is not reached. The closing "." shows that a finished tree does
    /// not begin again. A firm branch delays an abort: its wait ends in the third frame, "hit"
    /// follows, and only then is the condition asked again.
    /// </summary>
    [TestCase("<Act id='a' answers='RS'/><Act id='b' answers='F'/><Act id='c'/>",
        "+a a | a -a +b b -b Failure | .", TestName = "A sequence goes on in the same tick and stops at a failure")]
    [TestCase("<Sel><Act id='a' answers='F'/><Act id='b' answers='RS'/><Act id='c'/></Sel>",
        "+a a -a +b b | b -b Success", TestName = "A choice takes the first that succeeds")]
    [TestCase("<Try><Act id='a' answers='F'/></Try><Not><Act id='b'/></Not>", "+a a -a +b b -b Failure", TestName = "Try and Not")]
    [TestCase("<Loop><Say word='x'/></Loop>", "x x x x | x x x x", TestName = "A loop makes four rounds a tick")]
    [TestCase("<Loop><Act id='a' answers='SRF'/></Loop>", "+a a -a +a a | a -a Failure", TestName = "A loop ends when its branch fails")]
    [TestCase("<Wait seconds='0.2'/>", ". | . | Success", TestName = "A wait")]
    [TestCase("<Within seconds='0.1'><Act id='a' answers='R'/></Within>", "+a a | a -a Failure", TestName = "A time limit aborts")]
    [TestCase("<Until><Act id='c' answers='FFS'/><Report><Act id='a' answers='R'/></Report></Until>",
        "+c c +a a | c a | c -a Failure -c Success", TestName = "Until starts its condition once and aborts the innermost first")]
    [TestCase("<While><Seq><Not><Act id='c' answers='FS'/></Not><Say word='and'/></Seq><Hold/></While>",
        "+c c and | c -c Failure", TestName = "While asks a whole branch anew")]
    [TestCase("<While><Act id='c'/><Act id='a' answers='RS'/></While>", "+c c +a a | c a -a -c Success",
        TestName = "A watch ends with its branch")]
    [TestCase("<Until><Act id='c' answers='FS'/><Firm><Wait seconds='0.2'/><Say word='hit'/></Firm><Hold/></Until>",
        "+c c | . | hit | c -c Success", TestName = "A condition waits for a firm branch")]
    [TestCase("<Within seconds='0.1'><Firm><Wait seconds='0.2'/></Firm><Hold/></Within>", ". | . | Failure",
        TestName = "So does a time limit")]
    [TestCase("<Loop><Until><Act id='c' answers='FSF'/><Act id='a' answers='R'/></Until></Loop>",
        "+c c +a a | c -a -c +c c +a a", TestName = "Abort and restart take one tick")]
    [TestCase("<Parallel><Wait seconds='0.2'/><Say word='once'/><Act id='a' answers='R'/></Parallel>",
        "once +a a | a | -a Success", TestName = "Branches beside the first end with it")]
    [TestCase("<Act name='first' id='a' answers='SF'/><Act id='b'/><Ask task='first'/>", "+a a -a +b b -b a Failure",
        TestName = "One task asked twice")]
    [TestCase("<Firm><SwitchOff/><Say word='never'/></Firm>", "Failure complete | .", TestName = "A task switches its own tree off")]
    public void Tasks_run(string tasks, string diary)
    {
        using var scene = new TreeScene($"<Report>{tasks}</Report>");
        // The expected text also sets the number of frames: two bars mean three frames.
        Assert.That(Play(diary.Split('|').Length), Is.EqualTo(diary));
        Assert.That(scene.Log.Errors, Is.Empty);
    }

    [Test]
    public void A_task_that_throws_fails_and_the_tree_goes_on()
    {
        // Act throws at a letter it doesn't know. The task must still get its OnEnd, and count as
        // failed so that the choice moves on.
        using var scene = new TreeScene("<Sel><Act id='a' answers='!'/><Say word='next'/></Sel>");
        Assert.That(Play(1), Is.EqualTo("+a a -a next"));
        Assert.That(scene.Log.Texts, Has.One.Contains("stumbled"));
    }

    [Test]
    public void Switching_off_aborts_even_a_firm_branch_and_switching_on_begins_anew()
    {
        using var scene = new TreeScene("<While><Act id='c'/><Report><Firm><Act id='a' answers='R'/></Firm></Report></While>");
        Play(1);
        // Firm holds back a condition or a time limit, but not this; the watching condition ends
        // before the branch.
        Assert.That(During(() => scene.Tree.enabled = false), Is.EqualTo("-c -a Failure"));
        Assert.That(Play(1), Is.EqualTo("."));
        scene.Tree.enabled = true;
        Assert.That(Play(1), Is.EqualTo("+c c +a a"));
        // Destroying the actor must end its running tasks just as switching off does.
        Assert.That(During(scene.Tree.SceneObject.Destroy), Is.EqualTo("-c -a Failure"));
    }

    [Test]
    public void Waits_within_a_range_differ()
    {
        using var scene = new TreeScene("<Loop><Say word='x'/><Wait seconds='0.2' upTo='0.5'/></Loop>");
        Dice.Seed(1);
        // The pieces before the first x and after the last are no complete gaps and are cut off. A
        // wait ends in the first frame that reaches its time, so 0.2 to 0.5 seconds give 3, 4 or 5
        // frames; 2 would need a draw of exactly 0.2.
        var framesBetween = Play(200).Split('x')[1..^1].Select(gap => gap.Count('|')).Distinct();
        Assert.That(framesBetween, Is.EquivalentTo(new[] { 3, 4, 5 }));
    }

    [Test]
    public void Each_actor_has_its_own_variables_and_an_external_tree_is_chosen_when_it_runs()
    {
        using var scene = new TreeScene(
            "<Variables mode='Doze'/><Loop><ExternalBehaviorTree externalTree='$mode'/><Wait seconds='0.1'/></Loop>",
            ("Doze.tree", "<Tree><Say/></Tree>"),
            ("Hunt.tree", "<Tree><Variables prey='anyone'/><Say word='$prey'/></Tree>"));
        var second = AddActor();
        second.SetVariable("mode", Resources.Load<ExternalTree>("Hunt"));
        // The first actor runs Doze, whose Say has no word and notes "nothing"; the second already
        // runs Hunt with its default prey.
        Assert.That(Play(1), Is.EqualTo("nothing anyone"));

        // The value is set before this actor has run Hunt, and must win over the default "anyone"
        // that the file brings along.
        scene.Tree.SetVariable("prey", "you");
        // The wait ends in the next frame, and the loop then reads $mode again and changes trees.
        scene.Tree.SetVariable("mode", second.GetVariable<ExternalTree>("mode"));
        Assert.That(Play(1), Is.EqualTo("you anyone"));
    }

    [Test]
    public void Events_go_by_name_and_argument_types()
    {
        using var scene = new TreeScene("<Hold/>");
        var tree = scene.Tree;
        tree.RegisterEvent("HIT", Once);
        tree.RegisterEvent("HIT", () => Write("plain"));
        tree.RegisterEvent<int>("HIT", damage => Write($"{damage}"));
        tree.RegisterEvent<int, string, bool>("HIT", (damage, by, isHard) => Write($"{damage} {by} {isHard}"));
        // Taking a handler off a name it was not registered under must do nothing, and above all
        // must leave it under "HIT".
        tree.UnregisterEvent("MISS", Once);

        Assert.That(During(() => tree.SendEvent("HIT")), Is.EqualTo("once plain"));
        Assert.That(During(() => tree.SendEvent("HIT")), Is.EqualTo("plain"));
        Assert.That(During(() => tree.SendEvent("HIT", 3)), Is.EqualTo("3"));
        Assert.That(During(() => tree.SendEvent("HIT", 3, "axe", true)), Is.EqualTo("3 axe True"));
        Assert.That(During(() => tree.SendEvent("HIT", "axe")), Is.EqualTo("."));

        void Once()
        {
            Write("once");
            // The handler removes itself while the event is being sent; "plain", which comes after
            // it, must still be called in that same round.
            tree.UnregisterEvent("HIT", Once);
        }
    }

    [Test]
    public void A_hundred_trees_tick_without_garbage()
    {
        using var scene = new TreeScene("""
            <Loop><Until>
              <IsAbove value="$alarm" limit="0"/>
              <Try><Within seconds="0.2"><Firm><Wait seconds="0.1"/></Firm><Hold/></Within></Try>
              <ExternalBehaviorTree externalTree="Doze"/>
            </Until></Loop>
            """, ("Doze.tree", "<Tree><Wait seconds='0.1' upTo='0.3'/></Tree>"));
        for (var i = 1; i < 100; i++) AddActor();
        // These frames let one-time costs, such as growing lists and first calls, fall before the
        // measurement.
        Play(20);

        var before = GC.GetAllocatedBytesForCurrentThread();
        for (var frame = 0; frame < 50; frame++)
        {
            // The alarm switches between 0 and 1, so the condition of the first tree changes with
            // each frame and its branches are aborted and restarted during the measurement.
            scene.Tree.SetVariable("alarm", frame % 2);
            // Steps the world directly, because Play would build strings and so allocate memory
            // itself.
            World.Step(0.1f);
        }
        Assert.That(GC.GetAllocatedBytesForCurrentThread() - before, Is.Zero);
    }
}
