using KeepTheLamp.Tests.Playthrough;

namespace KeepTheLamp.Tests.Commerce;

public sealed class NewPackPopupTests : LoggedInTest
{
    private const int ThirdDay = 101, LostNight = 201;
    private const float LongEnough = 4;

    private static bool IsStallOpen => UIMgr.Instance.CheckUIIsOpen(nameof(GiftPackUI));

    [SetUp]
    public void LetThePedlarSpeak() => game.ShowsNewPacks = true;

    [Test]
    public void The_talk_that_is_due_at_home_comes_first_and_two_packs_make_one_visit()
    {
        game.NewRun();
        GiftPackMgr.Instance.EnqueueTrigger([ThirdDay, LostNight]);
        GameVariable.FinishGame = true;
        game.EnterSafeHouse().WaitFor(nameof(GameTalkDialog));
        WaitsUntil(() =>
        {
            while (Sight.IsOpen(nameof(GameTalkDialog))) game.Hit(Key.Enter);

            // Pressing the key too often must not open the till.
            for (var press = 0; press < 4; press++) game.Hit(Key.Enter).Step(1f);
            Assert.That(Sight.TopWindow, Is.Null);
        });

        game.Hit(Key.Escape).Step(LongEnough);
        Assert.That(IsStallOpen, Is.False);
    }

    [Test]
    public void It_waits_for_the_end_of_a_fight()
    {
        game.NewRun().EnterSafeHouse();
        MetaPrefabPath.instance.GetTemplate(ActorIds.Neighbour)!.Copy(localPosition: Sight.Hero.Position - new Vector2(6, 0));
        game.Step();
        GiftPackMgr.Instance.EnqueueTrigger([ThirdDay]);
        Assert.That(Sight.Enemies, Is.Not.Empty);
        WaitsUntil(() => EntityMgr.Instance.Kill(Sight.Enemies.Select(enemy => enemy.SceneObject)));
    }

    [Test]
    public void It_waits_while_the_hero_walks()
    {
        game.NewRun().EnterSafeHouse();
        Input.KeyDown(Key.D);
        GiftPackMgr.Instance.EnqueueTrigger([ThirdDay]);
        WaitsUntil(() => Input.KeyUp(Key.D));
    }

    [Test]
    public void It_waits_while_there_is_something_to_watch()
    {
        game.NewRun().EnterSafeHouse();
        DelegateMgr.Instance.upGradeSafehouse.Send(true);
        GiftPackMgr.Instance.EnqueueTrigger([ThirdDay]);
        WaitsUntil(() => DelegateMgr.Instance.upGradeSafehouse.Send(false));
    }

    [Test]
    public void The_bot_sends_it_away_and_goes_on()
    {
        var bot = new Bot(game.NewRun().OnDay(4).EnterSafeHouse());
        bot.WaitUpTo(LongEnough, () => false);
        bot.Press(Key.N);
        Assert.That((bot.Diary.Count("sends the pedlar away"), Sight.IsOpen("OldActivityListUI")), Is.EqualTo((1, true)));
    }

    private void WaitsUntil(Action itIsOver)
    {
        game.Step(LongEnough);
        Assert.That(IsStallOpen, Is.False);
        itIsOver();
        game.WaitFor(nameof(GiftPackUI));
    }
}
