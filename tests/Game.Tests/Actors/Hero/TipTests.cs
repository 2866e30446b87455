namespace KeepTheLamp.Tests.Actors;

public sealed class TipTests : LoggedInTest
{
    [Test]
    public void He_speaks_of_a_near_boss_once_for_each_of_its_steps_and_not_too_often()
    {
        var check = new ActorTipsBossNearCheckLogic().InitCommonProperty(showGapTime: 10, "ActorTips_BossNear", checkGapTime: 1);
        bool After(int steps, double now)
        {
            if (steps > 0) QuillBoxFacade.NOTIFY.Broadcast(NotifyConfig.BOSS_MOVE_DURING_PLAYER_IN_SCENE, steps);
            return check.RunCheckLogic(now);
        }

        Assert.That(
            new[] { After(11, now: 0), After(10, now: 2), After(9, now: 5), After(0, now: 13), After(0, now: 30) },
            Is.EqualTo(new[] { false, true, false, true, false }));

        QuillBoxFacade.NOTIFY.Broadcast(NotifyConfig.BOSS_MOVE_DURING_PLAYER_IN_SCENE, 0);
        QuillBoxFacade.NOTIFY.Broadcast(NotifyConfig.BOSS_ARRIVED_AT_PLAYER_SCENE);
        Assert.That(check.RunCheckLogic(now: 60), Is.False, "It is here already");
    }

    [TestCase(99, ExpectedResult = 3)]
    [TestCase(1, ExpectedResult = 1, TestName = "Of a boss that can't get in he warns once")]
    public int Warnings(int shelteringLevel)
    {
        game.NewRun().EnterSafeHouse();
        GameVariable.RealSafeHouseLv = shelteringLevel;
        var check = new ActorTipsBossNearCheckLogic().InitCommonProperty(showGapTime: 10, "ActorTips_BossNear", checkGapTime: 1);
        return Enumerable.Range(0, 3).Count(minute =>
        {
            QuillBoxFacade.NOTIFY.Broadcast(NotifyConfig.BOSS_MOVE_DURING_PLAYER_IN_SCENE, 5);
            return check.RunCheckLogic(60 * minute);
        });
    }
}
