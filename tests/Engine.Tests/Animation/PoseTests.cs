/*
 * Checks where the pieces of an object stand after a clip has been applied: keys and easing, pins,
 * bending knees, layers, blends, and changes made by code. Each test writes a machine, plays it by
 * steps or jumps to a point with Play, and compares the transforms. The values in a key are added
 * to the piece's own place and angle, so the arm, which rests at 10 degrees, shows 30 for a key of
 * 20.
 */
namespace KeepTheLamp.Engine.Tests.Animation;

public sealed class PoseTests : AnimatedTest
{
    /// <summary>
    /// The arm has keys of 30, 50 and 10 degrees at 0.2, 0.4 and 0.8. Before the first it already
    /// shows 30, at 0.3 it is halfway at 40, and from 0.4 it is held. The jump keeps 50 until 0.8.
    /// In a loop, 0.1 lies three quarters of the way from 0.8 round to 0.2, so 10 + 0.75 * 20 = 25.
    /// </summary>
    [TestCase("", 0.1f, 30)]
    [TestCase("", 0.3f, 40)]
    [TestCase("", 0.55f, 50)]
    [TestCase("", 0.7f, 50)]
    [TestCase("", 0.9f, 10)]
    [TestCase("""loop="true" """, 0.1f, 25)]
    public void Keys_are_reached_held_and_jumped_to(string loop, float progress, float angle)
    {
        Make($"""
            <Machine root="Skeleton"><Pose name="high" arm="40"/>
              <Clip name="a" length="1" ease="Linear" {loop}>
                <Key at="0.2" arm="20"/><Key at="0.3" torso="5"/><Key at="0.4" pose="high" hold="0.2"/><Key at="0.8" arm="" ease="Jump"/>
              </Clip>
            </Machine>
            """);
        animator.Play("a", progress);
        Assert.That(Piece("arm").LocalAngle, Is.EqualTo(angle).Within(1e-3));
    }

    [Test]
    public void Pinned_pieces_go_with_their_joints()
    {
        Make("""
            <Machine root="Skeleton" start="a">
              <Piece name="torso"/><Piece name="arm" pin="torso"/><Piece name="fist" path="hand" pin="arm"/>
              <Clip name="a"><Key at="0" torso="-90 x=3" arm="180"/></Clip>
            </Machine>
            """);
        Pass(3);
        // The torso moves to (3, 1) and turns by -90, which turns the arm's offset of (0, 1) into
        // (1, 0). The hand's offset of (1, 0) from the arm turns by -90 + 180 = 90 and becomes (0,
        // 1).
        Assert.That(Vector2.Distance(Piece("arm").LocalPosition, new Vector2(4, 1)), Is.LessThan(1e-4));
        Assert.That(Vector2.Distance(Piece("hand").LocalPosition, new Vector2(4, 2)), Is.LessThan(1e-4));
        // Turns add up along the pins: 10 + 180 - 90 for the arm and 0 + 180 - 90 for the hand.
        Assert.That((Piece("arm").LocalAngle, Piece("hand").LocalAngle), Is.EqualTo((100, 90)));
    }

    /// <summary>
    /// Thigh and shin are each 1 long and the hip is at (0, 2). A foot at 0.8 is 1.2 away, so the
    /// knee moves out by the root of 1 - 0.6 * 0.6, which is 0.8. Feet 3 or 5 away are pulled back
    /// to a distance of 2, with the leg straight.
    /// </summary>
    [TestCase(0, 0.8f, 0.8f, 0, 0.8f)]
    [TestCase(0, -1, 0, 0, 0)]
    [TestCase(5, 2, 1, 2, 2)]
    public void A_knee_follows_its_foot_as_far_as_the_leg_reaches(float x, float y, float kneeX, float footX, float footY)
    {
        var leg = new SceneObject("Leg");
        var (knee, foot) = (Joint("shin", 1), Joint("foot", 0));
        Joint("hips", 2);
        Joint("thigh", 2);
        Make(FormattableString.Invariant($"""
            <Machine start="a">
              <Piece name="hips"/><Piece name="thigh" pin="hips"/><Piece name="shin" pin="thigh"/><Piece name="foot" bends="shin"/>
              <Clip name="a"><Key foot="x={x} y={y}"/></Clip>
            </Machine>
            """));
        // Make is only used to load the machine here. The animator under test is this one on the
        // leg.
        leg.AddComponent<Animator>().machine = animator.machine;
        Pass(3);
        Assert.That(knee.LocalPosition.X, Is.EqualTo(kneeX).Within(1e-3));
        Assert.That(Vector2.Distance(foot.LocalPosition, new Vector2(footX, footY)), Is.LessThan(1e-3));
        // The point 1 below the knee, in the knee's own turn, has to meet the foot, so the shin
        // points at it.
        Assert.That(Vector2.Distance(Vector2.Transform(-Vector2.UnitY, knee.ToWorld), foot.Position), Is.LessThan(1e-3));

        Transform Joint(string name, float height)
        {
            var joint = new SceneObject(name);
            joint.SetParent(leg);
            joint.Transform.LocalPosition = new Vector2(0, height);
            return joint.Transform;
        }
    }

    [Test]
    public void Layers_hold_the_arms_and_add_a_lean()
    {
        Make("""
            <Machine root="Skeleton" start="walk"><Include machine="Shared"/><Int name="weaponType"/><Float name="lean"/>
              <Clip name="walk" loop="true"><Key at="0" torso="5" hand="20"/></Clip>
              <Layer name="arms" in="walk"><Play if="weaponType>1" clip="hold"/></Layer>
              <Layer name="lean" clip="degree" adds="true" weight="lean"/>
            </Machine>
            """, """values="lean=12" """, files: ("Shared.anim", """
            <Machine><Clip name="walk"/><Clip name="hold"><Key hand="90"/></Clip><Clip name="degree"><Key torso="-1"/></Clip></Machine>
            """));
        // The lean adds 12 times -1 to the torso's 5. The walk of this machine wins over the empty
        // one that it includes.
        Assert.That(Angles(), Is.EqualTo((-7, 20)));
        animator.SetInt("weaponType", 2);
        Pass(1);
        // The arms layer replaces the hand's 20 instead of adding to it.
        Assert.That(Angles(), Is.EqualTo((-7, 90)));
        animator.Play("degree");
        // The torso has -1 from the clip and -12 from the lean. The arms layer works only in walk,
        // so the hand is back at rest.
        Assert.That(Angles(), Is.EqualTo((-13, 0)));

        (float, float) Angles() => (Piece("torso").LocalAngle, Piece("hand").LocalAngle);
    }

    [Test]
    public void A_blend_begins_at_the_pose_that_was_shown()
    {
        Make("""
            <Machine root="Skeleton" start="a"><Clip name="a"><Key torso="60"/></Clip><State name="b" trigger="go" clip="" blend="0.1"/></Machine>
            """);
        animator.SetTrigger("go");
        Pass(2);
        // The blend takes 0.1 s, or 6 frames. After 2 of them a third of the way from 60 to 0 is
        // done.
        Assert.That(Piece("torso").LocalAngle, Is.EqualTo(40).Within(1e-3));
        Pass(5);
        Assert.That(Piece("torso").LocalAngle, Is.Zero);
    }

    [Test]
    public void The_code_keeps_what_no_clip_changes_and_may_give_a_piece_a_new_place()
    {
        Make("""<Machine root="Skeleton" start="a"><Clip name="a" loop="true"><Key hand="y=1 alpha=0.5"/></Clip></Machine>""");
        var hand = Piece("hand");
        var sprite = hand.GetComponent<Sprite>()!;
        (hand.LocalPosition, hand.LocalAngle, sprite.color) = (new Vector2(7, 7), 33, new Color(1, 0, 0));
        Pass(3);
        // The height is 7 + 1 and not more after three steps, so the clip's offset doesn't pile
        // up. The clip sets only y and alpha, and the rest stays as the code left it.
        Assert.That((hand.LocalPosition, hand.LocalAngle, sprite.color), Is.EqualTo((new Vector2(7, 8), 33, new Color(1, 0, 0, 0.5f))));
    }

    [Test]
    public void A_panel_slides_fades_and_swaps_its_picture()
    {
        Make("""
            <Machine><Clip name="open" ease="Linear">
              <Key at="0" Panel="y=-80 scale=0.5 alpha=0" Panel.Star=""/><Key at="1" Panel="" Panel.Star="active=true picture=Star"/>
            </Clip></Machine>
            """,
            body: """<Object name="Panel" size="100" position="0,10"><CanvasGroup/><Object name="Star" active="false"><Image/></Object></Object>""",
            files: ("Star.svg", """<svg xmlns="http://www.w3.org/2000/svg" viewBox="0 0 10 10"><path d="M0 0 9 0 9 9z"/></svg>"""));
        var (panel, star) = (animator.SceneObject.Find("Panel")!, animator.SceneObject.Find("Panel/Star")!);
        animator.Play("open", 0.5f);
        // Halfway, y is 10 - 40 = -30, since the offset of -80 has shrunk to half.
        Assert.That((panel.Rect.AnchoredPosition.Y, panel.Rect.LocalScale.X, panel.GetComponent<CanvasGroup>()!.alpha),
            Is.EqualTo((-30, 0.75f, 0.5f)));
        // Being active can't be blended, so it changes only when the key at 1 is reached, 30
        // frames later.
        Assert.That(star.IsActive, Is.False);
        Pass(30);
        Assert.That((star.IsActive, star.GetComponent<Image>()!.picture!.Name), Is.EqualTo((true, "Star")));
    }
}
