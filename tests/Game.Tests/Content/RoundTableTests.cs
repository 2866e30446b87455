/*
 * Checks that ids in the round and airport tables equal the place of their rows, and that the
 * numbers in them let a fight start and end. NeedPlaces reports each row whose id differs from its
 * index plus one.
 */
namespace KeepTheLamp.Tests.Content;

/// <summary>The tables of the route from city to city, and of the airport at the end of each city.</summary>
public sealed class RoundTableTests : TableCheck
{
    private const int PlacesOnTheMap = 34;

    [Test]
    public void Cities()
    {
        var rounds = RoundConfig.Instance;
        faults.NeedPlaces("Tables/Round.json Round_name", rounds.Round_name, city => city.Round_ID);
        faults.Need("Tables/Round.json Round_name", rounds.Round_name.Length == PlacesOnTheMap, $"the map shows {PlacesOnTheMap}");
        faults.NeedPlaces("Tables/Round.json Round_value", rounds.Round_value, row => row.Value_ID);
        // Asks for at least 12 rows; as the ids follow the places, this is also the row with the
        // id 12.
        faults.NeedRow("Tables/Round.json Round_value", 12, rounds.Round_value);
    }

    [Test]
    public void The_airport_can_be_won()
    {
        const string file = "Tables/Air.json air_zombies";
        var rows = AirConfig.Instance.air_zombies;
        faults.NeedPlaces(file, rows, row => row.Air_ID);
        faults.Need(file, AirConfig.Instance.BossCount > 0, "nobody counts: it would be over before it begins");
        foreach (var row in rows)
        {
            // Round 0 or less is a fault, so 1 is the first round in which a row can appear.
            faults.Need($"{file} {row.Air_ID}.round", row.round > 0, "never comes, and the fight would wait for it");
            faults.NeedOneOf($"{file} {row.Air_ID}.zombies", row.zombies,
                MetaPrefabPath.instance.PrefabPath.Keys, "template in PrefabConfig.json");
        }
    }
}
