/*
 * Puts one faulty part at a time into a small state machine and checks that the complaint names
 * the fault and that the rest still plays. Some faults show up in the log and others only when
 * FindFaults compares the machine with the doll, so the test joins both lists.
 */
namespace KeepTheLamp.Engine.Tests.Animation;

public sealed class MachineFaultTests : AnimatedTest
{
    [TestCase("""<State name="b" clip="a" next="c"/>""", "Doll.anim, line 2, State b: there is no state \"c\"")]
    [TestCase("""<State name="b" clip="aa"/>""", "there is no clip \"aa\" (did you mean \"a\"?)")]
    [TestCase("""<State name="b" clip="a" if="isWeek"/>""", "there is no parameter \"isWeek\"")]
    [TestCase("""<Int name="grip" names="fists"/><State name="b" clip="a" if="grip=fist"/>""", "grip is never \"fist\"")]
    [TestCase("""<State name="b" clip="a" wait="true"/>""", "(did you mean \"waits\"?)")]
    [TestCase("""<Clip name="b" length="1"><Key at="2"/></Clip>""", "too short")]
    [TestCase("""<Clip name="b"><Key arm="scael=2"/></Clip>""", "a pose has no \"scael\"")]
    [TestCase("""<Clip name="b"><Key arm="" hold="1"/><Key at="0.5" arm="1"/></Clip>""", "still held")]
    [TestCase("""<Include machine="Nothing"/>""", "there is no StateMachine \"Nothing\"")]
    [TestCase("""<Clip name="b"><Key amr="2"/></Clip>""", "there is no piece \"amr\" (did you mean \"arm\"?)")]
    [TestCase("""<Clip name="b"><Key arm="alpha=0"/></Clip>""", "\"arm\" has nothing that takes Alpha")]
    [TestCase("""<Piece name="all" path=""/><Piece name="arm" pin="all"/>""", "doesn't lie beside it")]
    [TestCase("""<Clip name="b"><Event call="Shout(1)"/></Clip>""", "no component has a public method for Shout(1)")]
    [TestCase("""<State name="b" clip="a" exit="Count(many)"/>""", "Count(many): \"many\" is no Int32")]
    public void A_fault_is_named_and_the_rest_still_plays(string part, string complaint)
    {
        using var log = new HeardLog();
        // Clip a itself names a piece and a method that the doll doesn't have. The lacks field
        // excuses both, so they mustn't appear among the faults.
        Make($"""
            <Machine root="Skeleton" start="a"><Clip name="a"><Key tail="1"/><Event call="Wag()"/></Clip>
            {part}</Machine>
            """, """lacks="tail;Wag" """);
        Pass(1);
        // Single also fails when a fault is reported twice or brings others with it.
        Assert.That(log.Errors.Concat(animator.FindFaults()).Single(), Does.Contain(complaint));
        Assert.That(animator.StateName, Is.EqualTo("a"));
    }
}
