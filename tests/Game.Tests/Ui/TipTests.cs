using KeepTheLamp.Tests.Content;

namespace KeepTheLamp.Tests.Ui;

public sealed class TipTests : PlayedTest
{
    [SetUp]
    public void Begin()
    {
        TestTables.SpeakEnglish();
    }

    [Test]
    public void A_tip_waits_rises_for_a_second_while_the_game_is_paused_and_is_used_again()
    {
        QBTimeScale.instance.Pause();
        TipsMgr.Instance.OpenTips("The door is locked.", 0.5f);
        var layer = UIRoot.Layer("DialogRoot/TipsUI");
        var tip = layer.Children.Single();

        game.Step(0.4f);
        Assert.That(tip.IsActive, Is.False);
        game.Step(0.2f);
        var height = tip.Transform.Position.Y;
        Assert.That(tip.IsActive);
        game.Step(0.5f);
        Assert.That(tip.Transform.Position.Y, Is.GreaterThan(height));
        game.Step(0.6f);
        Assert.That(layer.Children, Is.Empty);

        TipsMgr.Instance.OpenTips("Still locked.");
        Assert.That(layer.Children.Single(), Is.SameAs(tip));
    }

    [Test]
    public void Messages_follow_each_other_and_an_error_does_not_wait([Values] bool isPaused)
    {
        if (isPaused) Time.Scale = 0;
        var manager = new SceneObject("Messages");
        manager.SetActive(false);
        manager.AddComponent<GUIFlyMsgManger>().FlyMsgTemplate = Resources.Load<ObjectTemplate>("Prefab/GUI/FlyMsg")!;
        manager.SetActive(true);
        game.Step();

        foreach (var text in new[] { "one", "two", "three" }) QuillBoxFacade.NOTIFY.Broadcast(NotifyConfig.UICOMMON_SHOW_FLY_MSG, text);
        QuillBoxFacade.NOTIFY.Broadcast(NotifyConfig.UICOMMON_SHOW_ERROR_MSG, "ouch");
        game.Step();
        Assert.That(Seen(), Is.EqualTo(new[] { "one", "<color=red>ouch</color>" }));
        game.Step(0.42f);
        Assert.That(Seen(), Has.Length.EqualTo(3).And.Contains("two"));
        game.Step(0.4f);
        Assert.That(Seen(), Contains.Item("three"));

        static string[] Seen() =>
            [.. UIRoot.Layer("DialogRoot/TipsUI").GetComponentsBelow<GUIFlyMsg>().Select(msg => msg.msgTF.text)];
    }
}
