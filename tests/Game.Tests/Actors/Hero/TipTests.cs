namespace KeepTheLamp.Tests.Actors.Hero;

public sealed class TipTests : LoggedInTest
{
    [Test]
    public void He_speaks_of_a_near_boss_once_for_each_of_its_steps_and_not_too_often()
    {
        var check = new ActorTipsBossNearCheckLogic().InitCommonProperty(showGapTime: 10, "ActorTips_BossNear", checkGapTime: 1);
        Assert.That(HasWarned(now: 0, bossStepsLeft: 11), Is.False, "The boss is still too far away");
        Assert.That(HasWarned(now: 2, bossStepsLeft: 10));
        Assert.That(HasWarned(now: 5, bossStepsLeft: 9), Is.False, "The hero has just spoken");
        Assert.That(HasWarned(now: 13), "The warning that had to wait");
        Assert.That(HasWarned(now: 30), Is.False, "The boss hasn't moved");

        QuillBoxFacade.NOTIFY.Broadcast(NotifyConfig.BOSS_MOVE_DURING_PLAYER_IN_SCENE, 0);
        QuillBoxFacade.NOTIFY.Broadcast(NotifyConfig.BOSS_ARRIVED_AT_PLAYER_SCENE);
        Assert.That(check.RunCheckLogic(now: 60), Is.False, "It is here already");

        bool HasWarned(double now, int? bossStepsLeft = null)
        {
            if (bossStepsLeft is { } steps) QuillBoxFacade.NOTIFY.Broadcast(NotifyConfig.BOSS_MOVE_DURING_PLAYER_IN_SCENE, steps);
            return check.RunCheckLogic(now);
        }
    }

    /// <param name="shelteringLevel">The level from which on a house keeps bosses out. This house has level 1.</param>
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
