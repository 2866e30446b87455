/*
 * Tests how an animator moves between the states of a machine written in XML and how it plays
 * their clips. A test builds its machine with the inherited Make, sets triggers or values, lets
 * frames go by with Pass, and then looks at the state, clip, progress or heard events. Several
 * tests share the Fighter machine, so a change to one clip there can upset the frame counts of
 * others. The counts rest on 60 frames a second: 30 frames bring a clip of one second to a
 * progress of 0.5.
 */
namespace KeepTheLamp.Engine.Tests.Animation;

public sealed class StateTests : AnimatedTest
{
    /// <summary>
    /// The state Idel has the trigger and the clip idle, so scripts say idle where results say
    /// Idel. The clip blow names no length, but is over after 30 frames, the time of its last
    /// event.
    /// </summary>
    private const string Fighter = """
        <Machine root="Skeleton" start="Idel" next="Idel">
          <Bool name="isWeak"/><Int name="grip" names="fists stab"/>
          <State name="Dead" trigger="die" clip="blow" final="true"/>
          <State name="Attack" trigger="attack" clip="blow" enter="Hear(in)" exit="Hear(out)"><Play if="grip=stab" clip="stab" speed="2"/></State>
          <State name="Search" trigger="search" clip="blow" yields="true"/>
          <State name="Walk" trigger="walk" clip="walk"/>
          <State name="Aim" trigger="aim" clip="idle" waits="true"/>
          <State name="Idel" trigger="idle" clip="idle" waits="true"><Play if="isWeak" clip="droop"/></State>
          <Clip name="idle" length="1" loop="true"><Key at="0" torso="1"/><Key at="0.5" torso="2"/></Clip>
          <Clip name="droop" loop="true"/>
          <Clip name="stab" length="0.5"/>
          <Clip name="walk" loop="true" stride="2" length="1"><Event at="0" call="Count(1)"/></Clip>
          <Clip name="blow"><Event at="0" call="Hear(begin)"/><Event at="0.2" call="Hear(hit)"/><Event at="0.5" call="Hear(finish)"/></Clip>
        </Machine>
        """;

    /// <summary>In these scripts a word sets a trigger, and a number runs so many frames.</summary>
    [TestCase("attack 1", "Attack")]
    [TestCase("attack 5 walk 1", "Walk")]
    [TestCase("attack 30", "Attack")]
    [TestCase("attack 31", "Idel")]
    [TestCase("attack 20 attack 20", "Attack")]
    [TestCase("attack 1 idle 20", "Attack")]
    [TestCase("attack 1 aim 30", "Aim")]
    [TestCase("walk 1 aim 1", "Aim")]
    [TestCase("search 1 idle 1", "Idel")]
    [TestCase("idle 1 walk 5", "Walk")]
    [TestCase("walk die 1 attack 60", "Dead")]
    public void Triggers_lead_where_the_states_say(string script, string state)
    {
        Make(Fighter);
        // No frame passes between two words, so in "walk die 1" both triggers are there in the
        // same frame, and Dead wins though walk was set first. Dead is final, so the later attack
        // changes nothing.
        foreach (var word in script.Split(' '))
        {
            if (int.TryParse(word, out var frames)) Pass(frames);
            else animator.SetTrigger(word);
        }
        // A state that waits lets a clip end first: "attack 1 idle 20" is still in Attack, while
        // "attack 1 aim 30" reaches Aim in frame 31. Walk loops and Search yields, so neither is
        // waited for.
        Assert.That(animator.StateName, Is.EqualTo(state));
    }

    [Test]
    public void A_loop_goes_on_through_its_own_trigger_and_a_change_of_variant()
    {
        Make(Fighter);
        Pass(15);
        animator.SetTrigger("idle");
        animator.SetBool("isWeak", true);
        Pass(15);
        Assert.That(animator.ClipName, Is.EqualTo("droop"));
        Assert.That(animator.Progress, Is.EqualTo(0.5f).Within(1e-4));
    }

    [Test]
    public void Any_other_clip_keeps_its_variant_and_plays_at_both_speeds()
    {
        // Both speeds multiply: 30 frames are 0.5 s, times 0.25 and 2 make 0.25 s, which is half
        // of stab's length. The grip changes midway, but a clip without a loop keeps the variant
        // it began with.
        Make(Fighter, """values="grip=stab" speed="0.25" """);
        animator.SetTrigger("attack");
        Pass(15);
        animator.SetInt("grip", 0);
        Pass(15);
        Assert.That(animator.ClipName, Is.EqualTo("stab"));
        Assert.That(animator.Progress, Is.EqualTo(0.5f).Within(1e-4));
    }

    [Test]
    public void Events_come_once_in_their_frame_and_none_is_lost_in_a_long_one()
    {
        Make(Fighter);
        animator.SetTrigger("attack");
        Pass(11);
        Assert.That(Heard, Is.EqualTo(new[] { "in", "begin" }));
        Pass(1);
        Assert.That(Heard[^1], Is.EqualTo("hit"));
        // This one step runs past the end of blow, so both finish and the exit call must come out
        // of it, and the frames after it must add nothing.
        World.Step(5);
        Pass(5);
        Assert.That(Heard, Is.EqualTo(new[] { "in", "begin", "hit", "finish", "out" }));
    }

    [Test]
    public void A_loop_sends_its_events_in_every_round()
    {
        Make("""
            <Machine start="a">
              <Clip name="a" loop="true" length="0.5"><Event at="0" call="Hear(a)"/><Event at="0.49" call="Hear(b)"/></Clip>
            </Machine>
            """);
        // 70 frames are about 1.17 s: a comes at 0, 0.5 and 1, b at 0.49 and 0.99. Each b falls
        // into the very frame in which the loop starts over.
        Pass(70);
        Assert.That(string.Concat(Heard), Is.EqualTo("ababa"));
    }

    [TestCase("SkipTo(0.65)", "skip late skip")]
    [TestCase("SkipTo(1)", "skip skip")]
    [TestCase("Vanish()", "")]
    public void An_event_may_jump_ahead_or_end_it_all(string call, string expected)
    {
        Make($"""
            <Machine start="a"><Clip name="a">
              <Event at="0.2" call="{call}"/><Event at="0.3" call="Hear(early)"/>
              <Event at="0.8" call="Hear(late)"/><Event at="1" call="SkipTo(1)"/>
            </Clip></Machine>
            """);
        var heard = Heard;
        // This step covers the events at 0.2 and 0.3 together, so a jump or an end in the first
        // must already hold for the second.
        World.Step(0.5f);
        Pass(60);
        Assert.That(string.Join(' ', heard), Is.EqualTo(expected));
    }

    [Test]
    public void A_bool_leads_in_and_out()
    {
        Make("""
            <Machine><Bool name="isShow"/>
              <State name="Show" if="isShow" clip="fade"/><State name="Hide" if="!isShow" from="Show" clip="fade"/><Clip name="fade"/>
            </Machine>
            """);
        foreach (var (isShown, state) in new[] { (false, ""), (true, "Show"), (false, "Hide") })
        {
            animator.SetBool("isShow", isShown);
            Pass(90);
            Assert.That((animator.StateName, animator.Progress), Is.EqualTo((state, state == "" ? 0 : 1)));
        }
    }

    [Test]
    public void A_walk_advances_by_distance_either_way_and_a_giant_takes_longer_steps()
    {
        Make(Fighter);
        // Twice the size turns the stride of 2 into 4, so a move by 1 is a quarter of a round,
        // whatever the signs of scale and move.
        Piece("torso").Parent!.LocalScale = new Vector2(-2, 2);
        animator.SetTrigger("walk");
        Pass(20);
        Assert.That(animator.Progress, Is.Zero);
        animator.Transform.Position = new Vector2(-1, 0);
        Pass(1);
        Assert.That(animator.Progress, Is.EqualTo(0.25f));
    }

    [TestCase(false, true, 0)]
    [TestCase(true, true, 0.5f)]
    [TestCase(true, false, 0)]
    public void Only_an_enabled_unscaled_animator_goes_on_in_a_pause(bool isUnscaled, bool enabled, float progress)
    {
        Make(Fighter, $"""isUnscaled="{isUnscaled}" enabled="{enabled}" """);
        Time.Scale = 0;
        animator.Play("Attack");
        Pass(15);
        Assert.That(animator.Progress, Is.EqualTo(progress).Within(1e-4));
    }

    [Test]
    public void Back_from_a_pool_it_begins_anew_and_out_of_step_with_others()
    {
        Make(Fighter, """hasRandomPhase="true" """);
        Dice.Seed(1);
        var phases = new List<float>();
        for (var life = 0; life < 3; life++)
        {
            // The final state and the unanswered attack trigger must both be forgotten when the
            // object is switched off and on.
            animator.SetTrigger("die");
            Pass(1);
            animator.SetTrigger("attack");
            animator.SceneObject.SetActive(false);
            animator.SceneObject.SetActive(true);
            Pass(1);
            Assert.That(animator.StateName, Is.EqualTo("Idel"));
            phases.Add(animator.Progress);
        }
        Assert.That(phases, Is.Unique);
    }

    [Test]
    public void Stepping_makes_no_garbage()
    {
        Make(Fighter);
        // A first round gets allocations that happen only on first use out of the way before the
        // count begins.
        Walk();
        var before = GC.GetAllocatedBytesForCurrentThread();
        Walk();
        Assert.That(GC.GetAllocatedBytesForCurrentThread() - before, Is.Zero);

        void Walk()
        {
            for (var i = 0; i < 100; i++)
            {
                animator.SetTrigger(i % 10 == 0 ? "idle" : "walk");
                animator.Transform.Position += Vector2.UnitX;
                animator.Step();
            }
        }
    }
}
