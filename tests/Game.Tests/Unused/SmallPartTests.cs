/*
 * Tries small components and the skill effects one at a time. Each test sets up just what its part
 * needs, from a lone scene object to a run with the HUD, then steps the game so that the part can
 * act and reads the outcome from the scene or the run.
 */
namespace KeepTheLamp.Tests.Unused;

public sealed class SmallPartTests : LoggedInTest
{
    private static Transform Hero => Tools.Instance.GetPlayer()!;

    [Test]
    public void A_tapped_thing_flashes_and_is_white_again_after_the_last_tap()
    {
        TestGame.StandIn("Crate", """<Object name="Crate"><ItemClickEffect/><Object name="Lid"><Sprite/></Object></Object>""");
        var crate = Resources.Load<ObjectTemplate>("Crate")!.Copy<ItemClickEffect>();
        var lid = crate.SceneObject.GetComponentBelow<Sprite>()!;

        crate.PlayClickEffect();
        game.Step(0.1f);
        // The second tap falls into the first flash, when the lid is not white. The effect must
        // still end on white and not on the colour it met halfway.
        crate.PlayClickEffect();
        Assert.That(lid.color, Is.Not.EqualTo(Color.White));

        game.Step(0.4f);
        Assert.That(lid.color, Is.EqualTo(Color.White));
    }

    [Test]
    public void Only_what_is_marked_to_stay_outlives_its_scene()
    {
        var (staying, other) = (new SceneObject("Staying").AddComponent<DoneDestroy>(), new SceneObject("Other"));

        game.GoElsewhere();

        Assert.That((staying != null, other != null), Is.EqualTo((true, false)));
    }

    [Test]
    public void A_platform_carries_whoever_is_on_it()
    {
        game.NewRun().EnterEmptyRoom();
        var (platform, place) = (new SceneObject("Platform"), Hero.Position);
        platform.Transform.Position = place;
        // As a trigger it notices the hero without pushing him aside, so his x stays that of the
        // platform.
        platform.AddComponent<BoxCollider>().isTrigger = true;
        platform.AddComponent<LinkItemToChild>();
        game.Step(0.1f);
        Assert.That((Hero.SceneObject.Parent, MathF.Round(Hero.Position.X - place.X, 2)), Is.EqualTo((platform, 0f)));

        game.Hold(Key.D);
        game.Step(1);
        Assert.That(Hero.SceneObject.Parent, Is.Null);
    }

    [Test]
    public void The_fixed_stick_steers_at_the_least_push()
    {
        game.NewRun().EnterWithHud();
        TestGame.StandIn("FixedStick", """
            <Object name="Base" size="156">
              <Object name="Left"/><Object name="Right"/>
              <Object name="FixedKnob" size="72"><Image/><TouchStickMove leftImg="Left" rightImg="Right"/></Object>
            </Object>
            """);
        Resources.Load<ObjectTemplate>("FixedStick")!.Copy(game.Find("Controls/Bottom"));
        game.Step();
        var (start, knob) = (Hero.Position.X, game.Find("FixedKnob"));
        var middle = TestGame.PlaceOf(knob);
        game.Press(knob);
        // Only 20 to the left on a base 156 wide, yet he has to cover more than half a unit in
        // half a second.
        Input.Move(Input.Mouse, middle + new Vector2(-20, 0));
        game.Step(0.5f);
        Assert.That(Hero.Position.X, Is.LessThan(start - 0.5f));

        Input.ReleaseAll();
        game.Step();
        // Once released, the knob must be back at its starting place.
        Assert.That(TestGame.PlaceOf(knob), Is.EqualTo(middle));
    }

    [TestCase(SkillIds.StillBreathing, 0, ExpectedResult = "300 300 0")]
    [TestCase(SkillIds.ThickSkin, 2, ExpectedResult = "320 320 0")]
    [TestCase(SkillIds.CleanPlate, 5, ExpectedResult = "300 300 20")]
    [TestCase(SkillIds.ThickSkin, 0, ExpectedResult = "300 300 0", TestName = "A skill that isn't owned does nothing")]
    public string A_chosen_skill_can_be_applied(string skill, int level)
    {
        game.NewRun();
        // Level 0 leaves the loop unrun, so the skill is chosen but not owned.
        for (var i = 0; i < level; i++) Current.Account.LevelUpSkill(skill);
        Current.Account.choiceSkillMetaID = skill;
        // Applies the chosen skill at its present level, so both must be set before. ThickSkin at
        // level 2 lifts current and maximum blood alike, from 300 to 320.
        VoManger.instance.AdjustSkillInfluence();
        return $"{Current.Player.property.currentBlood} {Current.Player.property.maxBlood} {Current.Run.skillEatExtraGainPercent}";
    }
}
