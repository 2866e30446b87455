using KeepTheLamp.Tests.Content;

namespace KeepTheLamp.Tests.AudioFx;

public sealed class TextEffectMgrTests : PlayedTest
{
    private static readonly Vector2 somewhere = new(10f, 20f);

    private SceneObject canvas;

    [SetUp]
    public void LookAtTheFight()
    {
        TestTables.Load();
        canvas = MakeCanvas();
    }

    [TearDown]
    public void LookAway()
    {
        GlobalConfig.GameMode = GlobalConfig.MODE_SURVIVAL;
        DelegateMgr.ReleaseInstance();
    }

    [Test]
    public void A_number_rises_fades_and_comes_back_as_new()
    {
        ShowHit(12);
        game.Step(seconds: 0.9f);
        var text = canvas.GetComponentBelow<Text>()!;
        Assert.That(text.text, Is.EqualTo("-12"));
        Assert.That(text.Transform.LocalPosition.Y, Is.GreaterThan(40f));

        game.Step(seconds: 0.6f);
        Assert.That(text.SceneObject.IsActive, Is.False);

        ShowHit(7);
        Assert.That(canvas.GetComponentBelow<Text>(), Is.SameAs(text));
        Assert.That((text.text, text.Alpha, text.Transform.LocalScale), Is.EqualTo(("-7", 1f, Vector2.One)));
    }

    [Test]
    public void Numbers_of_one_blow_into_a_crowd_do_not_cover_each_other()
    {
        for (var i = 0; i < 5; i++) ShowHit(75);

        var places = canvas.GetComponentsBelow<Text>().Select(text => text.Transform.LocalPosition).ToList();
        Assert.That(places.Select(place => places.Count(other => Vector2.Distance(place, other) < 25)), Has.Exactly(5).EqualTo(1));
    }

    [Test]
    public void A_text_whose_canvas_has_gone_is_forgotten()
    {
        ShowHit(12);
        game.Step(seconds: 2f);
        canvas.Destroy();
        game.Step();

        canvas = MakeCanvas();
        ShowHit(7);
        Assert.That(canvas.GetComponentBelow<Text>()!.text, Is.EqualTo("-7"));
    }

    [Test]
    public void On_a_defence_night_the_numbers_of_a_crowd_come_one_after_the_other()
    {
        var shown = new List<int>();
        DelegateMgr.Instance.playHpChange.Add((value, _, _, _) => shown.Add(value));
        GlobalConfig.GameMode = GlobalConfig.MODE_DEFENCE;

        Report(1);
        game.Step();
        Report(2);
        game.Step(seconds: 0.05f);
        Assert.That(shown, Is.EqualTo(new[] { 1 }), "The first comes at once, the second after a tenth of a second");

        game.Step(seconds: 0.08f);
        Assert.That(shown, Is.EqualTo(new[] { 1, 2 }));
    }

    private static SceneObject MakeCanvas()
    {
        var made = new SceneObject("Canvas", isUi: true);
        made.AddComponent<Canvas>();
        return made;
    }

    private static void Report(int value) => TextEffectMgr.Instance.PlayTextInfo(value, false, somewhere, isBadGuy: false);

    private void ShowHit(int value) =>
        TextEffectMgr.Instance.PlayTextEffect(value, isCriticalHit: false, isBadGuy: false, somewhere, canvas.Transform);
}
