namespace KeepTheLamp.Tests.Config.Actors;

public sealed class ActorTests
{
    [Test]
    public void The_big_ones_come_by_their_day()
    {
        var actors = new MetaActorConfig();
        actors.Initialize("""
            {"actorList": [
              {"ID": "B001", "showDay": 9}, {"ID": "B003", "showDay": 9}, {"ID": "B002", "showDay": 5},
              {"ID": "B004"}, {"ID": "Z001", "showDay": 3}, {"ID": "b005", "showDay": 3}
            ]}
            """);

        var days = actors.BossInfo.Select(day => $"{day.Key}: {string.Join(' ', day.Value.Select(boss => boss.ID))}");
        Assert.That(days, Is.EqualTo(new[] { "9: B001 B003", "5: B002" }));
    }
}
