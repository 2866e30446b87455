/*
 * Checks how OtherConfig and RedesignConfig fill the static GameVariable when they are
 * initialized. OtherConfig takes its rows by place, RedesignConfig by ID, and whole-number
 * settings lose their fraction. Since the values outlive a test, Restore loads both tables from
 * the test content again after each one.
 */
using KeepTheLamp.Tests.Content;

namespace KeepTheLamp.Tests.Config.Values;

/// <summary>The two tables that set values for the running game.</summary>
public sealed class TuningTests
{
    [TearDown]
    public void Restore()
    {
        new OtherConfig().Initialize(TestTables.Json("Other"));
        new RedesignConfig().Initialize(TestTables.Json("Redesign"));
    }

    /// <summary>
    /// Row n has the value n.5 and no ID, so a result tells which place it came from: 8.5 is row 8.
    /// </summary>
    private static string OtherRows(int count) =>
        $$"""{"other": [{{string.Join(',', Enumerable.Range(1, count).Select(id => $$"""{"value": {{id}}.5}"""))}}]}""";

    [Test]
    public void Other_sets_the_running_game_by_place()
    {
        new OtherConfig().Initialize(OtherRows(16));

        Assert.That(
            new[]
            {
                GameVariable.AttackInterval, GameVariable.AdUpdateInterval, GameVariable.CameraMainSize, GameVariable.CameraMinSize,
                GameVariable.CameraChangeSize, GameVariable.OpenAuthenUITime, GameVariable.UIOpenMusicVolum,
            },
            Is.EqualTo(new[] { 1.5f, 2.5f, 3.5f, 4.5f, 5.5f, 8.5f, 13.5f }));
        // The 9.5 of row 9 is cut to 9 and not rounded to 10.
        Assert.That(GameVariable.RealSafeHouseLv, Is.EqualTo(9));
    }

    [Test]
    public void A_shell_hits_three_where_the_table_says_nothing()
    {
        var other = new OtherConfig();
        // The limit is in row 16, which 15 rows don't reach, so the default of 3 holds. Read again
        // with 16 rows, the same config takes 16.5, cut to 16.
        other.Initialize(OtherRows(15));
        Assert.That(other.GetShotGunLimit(), Is.EqualTo(3));

        other.Initialize(OtherRows(16));
        Assert.That(other.GetShotGunLimit(), Is.EqualTo(16));
    }

    /// <summary>
    /// Row 13 is needed, unlike row 16, and the message has to name it.
    /// </summary>
    [Test]
    public void A_table_without_a_needed_row_is_refused() =>
        Assert.That(() => new OtherConfig().Initialize(OtherRows(12)), Throws.TypeOf<FormatException>().With.Message.Contains("13"));

    [Test]
    public void Redesign_finds_rows_by_their_ID_wherever_they_stand()
    {
        var config = new RedesignConfig();
        // The order of the rows is not that of their IDs: ID 7 comes second and ID 3 third. The
        // 99.9 of ID 3 is cut to 99.
        config.Initialize("""
            {"value": [{"ID": 30, "value": 0.3}, {"ID": 7, "value": 70}, {"ID": 3, "value": 99.9},
                       {"ID": 15}, {"ID": 19}, {"ID": 20}, {"ID": 21, "value": 2.1}]}
            """);

        Assert.That(config.GetRedesignValueInfoById(7)?.value, Is.EqualTo(70));
        Assert.That(GameVariable.PlayerInitWeight, Is.EqualTo(99));
        Assert.That(GameVariable.RedGirlMoveSpeed, Is.EqualTo(2.1f));
    }
}
