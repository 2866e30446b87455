/*
 * Checks the rows and values that the game looks up by fixed numbers, where a gap would only show
 * during play. Each test reads the loaded configs through their Instance and reports what is wrong
 * to faults, so one run can name several bad rows.
 */
namespace KeepTheLamp.Tests.Content;

/// <summary>Tuning numbers that the game asks for by their place or number.</summary>
public sealed class ValueTableTests : TableCheck
{
    private const int HeroCount = 3;
    private const int BlowsOfASuit = 3;

    [Test]
    public void Rows_by_their_place()
    {
        faults.NeedPlaces("Tables/GameValue.json GameValue", GameValueConfig.Instance.GameValue, row => row.ID);
        faults.NeedRow("Tables/GameValue.json GameValue", 29, GameValueConfig.Instance.GameValue);
        faults.NeedPlaces("Tables/Other.json other", OtherConfig.Instance.other, row => row.ID);
        faults.NeedRow("Tables/Other.json other", 16, OtherConfig.Instance.other);
        faults.NeedPlaces("Tables/GS.json GS", GSConfig.Instance.GS, row => row.ID);
        faults.NeedRow("Tables/GS.json GS", 4, GSConfig.Instance.GS);
    }

    [Test]
    public void Rows_by_their_number()
    {
        // The second argument of Range is a count: this gives 14 to 30, with 3, 5 and 6 put in
        // front.
        foreach (var id in Enumerable.Range(14, 17).Prepend(6).Prepend(5).Prepend(3))
            faults.Need($"Tables/Redesign.json value {id}", RedesignConfig.Instance.GetRedesignValueInfoById(id) != null, "is missing");
        // A missing row makes time null, and null > 0 is false, so it fails here too.
        foreach (var id in new[] { 16, 17, 18 })
            faults.Need($"Tables/Redesign.json value {id}.time",
                RedesignConfig.Instance.GetRedesignValueInfoById(id)?.time > 0, "would drain every second");
        // The buff itself ends after 259,200 seconds.
        faults.Need("Tables/Redesign.json value 6.time", RedesignConfig.Instance.GetRedesignValueInfoById(6)?.time == 3,
            "must be the day on which the good breakfast ends");
    }

    [Test]
    public void Power_suits()
    {
        const string file = "Tables/GameValue.json MK";
        faults.Need(file, GameValueConfig.Instance.MK.Length == HeroCount, "each hero has one");
        foreach (var suit in GameValueConfig.Instance.MK)
        {
            var blows = new[]
            {
                suit.hitDalay.Length, suit.Power_expend.Length, suit.ATK_factor.Length, suit.attOffset.Length, suit.bulletOffset.Length,
            };
            // The five arrays run in parallel, one entry for each blow, so one that is too long
            // fails just like one that is too short.
            faults.Need($"{file} {suit.ID}", blows.All(count => count == BlowsOfASuit), "must say everything for each of its three blows");
            faults.Need($"{file} {suit.ID}", suit.supply.Length > 0 && suit.supply_2.Length > 0, "is never filled again");
        }
    }

    [Test]
    public void Thanks_for_filling_in_the_form()
    {
        // The ids of S1 are parsed as row numbers, those of S2 stay text. An id in S1 that is no
        // number ends the test with an exception, not with a fault.
        foreach (var item in OtherConfig.Instance.GetOtherAward("S1")!.value)
            faults.NeedRow("Tables/Other.json otheraward S1", int.Parse(item.id), ItemConfig.Instance.items);
        foreach (var item in OtherConfig.Instance.GetOtherAward("S2")!.value) faults.NeedItem("Tables/Other.json otheraward S2", item.id);
    }
}
