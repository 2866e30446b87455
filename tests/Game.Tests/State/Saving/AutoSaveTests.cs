/*
 * Brings a logged-in player to some place, lets the game step and starts it again with
 * RestartAfterCrash, so that only what was saved along the way can come back. Condition and
 * Enemies turn the state into values that can be compared before and after. The last test checks
 * the other side: with time paused, no save is written.
 */
namespace KeepTheLamp.Tests.State.Saving;

/// <summary>The game is killed, not closed.</summary>
public sealed class AutoSaveTests : LoggedInTest
{
    /// <summary>
    /// One second more than the half minute within which a save is expected.
    /// </summary>
    private const float HalfAMinute = 31;

    private static readonly Dictionary<string, Action<LoggedInGame>> places = new()
    {
        ["a building"] = game => game.EnterBuilding("Apartment_1"),
        ["the street"] = game => game.EnterStreet(),
        ["home"] = game => game.EnterSafeHouse(),
    };

    private static IEnumerable<string> Places => places.Keys;

    [TestCaseSource(nameof(Places))]
    public void After_half_a_minute_goods_wounds_hunger_and_time_are_safe(string place)
    {
        places[place](game.NewRun());
        game.Carrying(Goods.Bread, 10);
        Current.Vitals.SubBlood(30);
        Current.Vitals.SubHungry(20);
        var before = Condition;
        game.Step(HalfAMinute);
        var after = Condition;

        game.RestartAfterCrash();

        Assert.That(Current.Player.GetOwnItemNumByMetaId(Goods.Bread), Is.EqualTo(10));
        Assert.That(Condition.Time, Is.GreaterThan(before.Time));
        // The time is left out here because the last save may be a little older than the kill; it
        // only has to be later than before the step.
        Assert.That(Condition with { Time = 0 }, Is.EqualTo(after with { Time = 0 }));
    }

    [Test]
    public void A_building_can_not_be_drawn_anew_by_killing_the_game()
    {
        game.NewRun().EnterBuilding("Apartment_1").Step();
        var here = Current.Building!;
        var enemies = Enemies(here);
        // Only a single Step() lies between the entry and this line, so entering itself has to
        // cause the save. Waiting keeps the result from depending on the speed of the disk.
        SaveFile.FinishWriting();

        game.RestartAfterCrash();

        // Two empty lists would be equal too, and the comparison below would prove nothing.
        Assert.That(enemies, Is.Not.Empty);
        Assert.That(Enemies(Current.Map.GetBuildingVoAt(here.x, here.y)!), Is.EqualTo(enemies));
    }

    [Test]
    public void Nothing_is_written_while_nothing_happens()
    {
        game.NewRun().EnterSafeHouse();
        QBTimeScale.instance.Pause();
        // Gives a save that is still due from entering the house the time to be written, so that
        // the time stamp read below is that of the last one.
        game.Step(HalfAMinute);
        SaveFile.FinishWriting();
        var written = File.GetLastWriteTimeUtc(PlayersFiles.FileNamed("save.data"));

        game.Step(2 * HalfAMinute);
        SaveFile.FinishWriting();

        Assert.That(File.GetLastWriteTimeUtc(PlayersFiles.FileNamed("save.data")), Is.EqualTo(written));
    }

    private static (int Blood, int Hunger, int Time) Condition =>
        (Current.Vitals.currentBlood, Current.Vitals.currentHungry, Current.Run.date.secondFromStart);

    private static string[] Enemies(BuildingVo building) => [.. building.allActiveCreateStuffList.Concat(building.allPassiveCreateStuffList)
        .OfType<ActorVo>().Select(actor => $"{actor.prefabID} {actor.UID} {actor.blood}")];
}
