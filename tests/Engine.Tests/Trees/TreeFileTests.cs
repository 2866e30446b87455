/*
 * Checks how tree files are put together and how their faults are reported. One test runs a tree
 * that builds on another and compares what its tasks wrote in the diary of TreeScene; the other
 * loads a faulty tree and reads the first error from the log.
 */
namespace KeepTheLamp.Engine.Tests.Trees;

public sealed class TreeFileTests
{
    /// <summary>
    /// Press expands to a choice between Skill and Twice. Skill is empty here, so the choice comes
    /// to Twice, which says its own word and then runs the caller's content at each Inside: "loud
    /// bite-door bite-door". A tree that defines Skill with a task that succeeds ends the choice
    /// there, which gives "roar charge".
    /// </summary>
    private const string Zombie = """
        <Tree>
          <Variables cry="growl"/>
          <Define name="Twice" how="loud"><Say word="{how}"/><Inside/><Inside/></Define>
          <Define name="Skill"/>
          <Define name="Press" target=""><Sel><Skill/><Twice><Say word="bite-{target}"/></Twice></Sel></Define>
          <Say word="$cry"/>
          <Press target="door"/>
        </Tree>
        """;

    [TestCase("", "growl loud bite-door bite-door", TestName = "All of the base")]
    [TestCase("<Variables cry='roar'/><Define name='Skill'><Say word='charge'/></Define>", "roar charge",
        TestName = "A branch and a value replaced")]
    [TestCase("<Say word='$cry'/><Twice how='soft'><Say word='x'/></Twice>", "growl soft x x", TestName = "A root of its own")]
    public void A_tree_builds_on_another(string own, string diary)
    {
        // Three files are chained: Main runs Boss as an external tree, and Boss takes from Zombie
        // whatever it does not replace. Tasks of its own replace the root, but $cry and Twice
        // still come from Zombie.
        using var scene = new TreeScene(
            "<ExternalBehaviorTree externalTree='Boss'/>", ("Zombie.tree", Zombie), ("Boss.tree", $"<Tree base='Zombie'>{own}</Tree>"));
        Assert.That(TreeScene.Play(1), Is.EqualTo(diary));
        Assert.That(scene.Log.Errors, Is.Empty);
    }

    [TestCase("<Hould/>", "there is no task Hould (did you mean \"Hold\"?)")]
    [TestCase("<Wait secs='1'/>", "Wait has no field secs (did you mean \"seconds\"?)")]
    [TestCase("<Wait seconds='long'/>", "Wait.seconds: \"long\" is no number")]
    [TestCase("<Until><Hold/></Until>", "Until has too few or too many tasks inside it")]
    [TestCase("<Hold><Hold/></Hold>", "Hold has too few or too many tasks inside it")]
    [TestCase("<Hold/><Hold/><Ask task='Hold'/>", "Ask.task: needs one task Hold, but the tree has 2")]
    [TestCase("<Say word='$x'/><IsAbove value='$x'/>", "IsAbove.value: $x is a String elsewhere")]
    [TestCase("<Variables crie='a'/><Say word='$cry'/>", "crie: no task uses this variable (did you mean \"cry\"?)")]
    [TestCase("<Define name='Go' to=''><Hold/></Define><Go/>", "Go needs a value for to")]
    [TestCase("<Define name='Go' to='a'><Hold/></Define><Go too='b'/>", "Go has no parameter too (did you mean \"to\"?)")]
    [TestCase("<Define name='Go'><Hold/></Define><Go><Hold/></Go>", "Go takes nothing inside it")]
    [TestCase("<Define name='Go'><Go/></Define><Go/>", "Go uses itself")]
    [TestCase("<Say word='{what}'/>", "there is no parameter {what}")]
    public void A_fault_is_named_with_its_place(string tasks, string message)
    {
        using var scene = new TreeScene("\n" + tasks);
        Assert.That(scene.Log.Errors.First(), Is.EqualTo("Main.tree, line 2: " + message));
    }
}
