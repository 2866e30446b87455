/*
 * Feeds raw input to Input and checks what the game sees of it in the frames that follow. Calls
 * such as Press or KeyDown only show in Input.Touches and IsHeld after World.Step, so each test
 * sends input first and then steps.
 */
namespace KeepTheLamp.Engine.Tests;

public sealed class InputTests
{
    [SetUp]
    public void Begin() => World.Reset();

    /// <summary>
    /// All four events come before the first frame, and none may be swallowed by the next. The
    /// frames outnumber the phases, so a repeated or additional phase would show up.
    /// </summary>
    [Test]
    public void Two_quick_taps_between_two_frames_are_both_seen()
    {
        for (var tap = 0; tap < 2; tap++)
        {
            Input.Press(Input.Mouse, new Vector2(10, 20));
            Input.Release(Input.Mouse, new Vector2(11, 20));
        }

        var phases = new List<TouchPhase>();
        for (var frame = 0; frame < 5; frame++)
        {
            World.Step(0.02f);
            phases.AddRange(Input.Touches.Select(touch => touch.Phase));
        }
        Assert.That(phases, Is.EqualTo(new[] { TouchPhase.Began, TouchPhase.Ended, TouchPhase.Began, TouchPhase.Ended }));
    }

    /// <summary>
    /// Key and finger must be seen for one frame although they are let go before it. Two more steps
    /// follow because a touch is still listed in the frame in which it ends.
    /// </summary>
    [Test]
    public void A_window_that_loses_attention_lets_go_of_everything_even_what_came_in_the_same_frame()
    {
        Input.KeyDown(Key.D);
        Input.Press(3, Vector2.One);
        Input.ReleaseAll();

        World.Step(0.02f);
        Assert.That((Input.IsHeld(Key.D), Input.Touches.Count), Is.EqualTo((true, 1)));
        World.Step(0.02f);
        World.Step(0.02f);
        Assert.That((Input.IsHeld(Key.D), Input.Touches.Count), Is.EqualTo((false, 0)));
    }

    /// <summary>
    /// Each notch moves the two fingers 10 apart or together. The first step puts them down and the
    /// second moves them, so the distance is taken after each.
    /// </summary>
    [TestCase(2, 20, TestName = "Away from the player spreads the fingers")]
    [TestCase(-2, -20, TestName = "Towards the player closes them")]
    public void The_wheel_is_a_pinch(float notches, float further)
    {
        Input.TurnWheel(notches);
        World.Step(0.02f);
        var before = Apart();
        World.Step(0.02f);
        Assert.That(Apart() - before, Is.EqualTo(further));

        for (var frame = 0; frame < 20; frame++) World.Step(0.02f);
        Assert.That(Input.Touches, Is.Empty, "the fingers leave by themselves");

        static float Apart() => Vector2.Distance(Input.Touches[0].Position, Input.Touches[1].Position);
    }
}
