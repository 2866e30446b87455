/*
 * Fills the bag of a new run with 200 entries, then times its dialog twice in each of four visits
 * to the safe house, so that a first opening stands beside a repeated one.
 */
using KeepTheLamp.Desktop;
using KeepTheLamp.Tests;

namespace KeepTheLamp.Bench;

/// <summary>A bag of 200 entries should open within 30 ms, its first frame included.</summary>
public static class BagBench
{
    private const int Entries = 200;

    public static void Run()
    {
        HeadStart.Prepare();
        using var game = new LoggedInGame();
        game.NewRun();
        var weapons = MetaItemConfig.instance.GetMetaItemList().Where(item => item.isHaveDurability).ToList();
        for (var i = 0; i < Entries; i++) game.Carrying(weapons[i % weapons.Count].ID);

        for (var scene = 1; scene <= 4; scene++)
        {
            game.EnterSafeHouse().Step(1);
            Console.WriteLine($"scene {scene}: opened in {Open(game):0.0} ms, again in {Open(game):0.0} ms");
        }
    }

    private static double Open(LoggedInGame game)
    {
        var start = ThreadClock.Milliseconds;
        var bag = QBDialogManger.Instance.PopDialog(DialogConfig.BagDialog)!;
        // The step belongs to the measured span because the first frame counts too; closing comes
        // after the clock is read and stays out.
        game.Step();
        var took = ThreadClock.Milliseconds - start;
        bag.Close();
        return took;
    }
}
