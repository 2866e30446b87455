/*
 * Measures what saving adds to a frame of a crowded fight. Run first fills each building, the
 * storage box and the arena, then times rounds of ordinary frames, each round followed by one
 * frame after a call to save. It compares the medians of the two lists, so a few odd frames don't
 * decide the result, and reports failure through the exit code of the process.
 */
using KeepTheLamp.Tests;

namespace KeepTheLamp.Bench;

/// <summary>
/// A frame that saves in the middle of a fight, late in a long run, when every building has been searched. It fails where saving
/// usually takes more than a quarter of the sixtieth of a second that a frame has: the rest belongs to the fight and its picture.
/// </summary>
public static class SaveBench
{
    private const int RoomsEach = 11;
    private const int ItemsInStorage = 200;
    private const int Saves = 100, FramesBetween = 20;
    private const int Zombies = 100;
    private const double Frame = 1000 / 60.0;

    public static void Run()
    {
        using var played = new LoggedInGame();
        played.NewRun().GoElsewhere();
        var game = VoManger.instance;
        game.mapVo.allBuildingVoList.ForEach(LiveIn);
        for (var i = 0; i < ItemsInStorage; i++) game.gameVo.storageBox.AddItemVoNumInChest(ItemVo.GetNewOne(Goods.Bat, 0), 1);
        Arena.Build();
        for (var i = 0; i < Zombies; i++) Arena.AddZombie(i);
        // Five seconds of fighting pass before the first measurement, so the arrival of the
        // zombies is in neither list.
        played.Step(5f);

        var (usual, saving, garbage) = (new List<double>(), new List<double>(), new List<long>());
        for (var i = 0; i < Saves; i++)
        {
            for (var frame = 0; frame < FramesBetween; frame++) usual.Add(Measure(played));
            // This call is outside the measurement. Only the step after it is timed, and only what
            // this thread allocates in that step counts as garbage.
            game.SaveWithScene();
            var before = GC.GetAllocatedBytesForCurrentThread();
            saving.Add(Measure(played));
            garbage.Add(GC.GetAllocatedBytesForCurrentThread() - before);
            // Comes after both readings, so the time it takes goes into neither list.
            SaveFile.FinishWriting();
        }

        var size = Directory.GetFiles(App.DataFolder, "save.data", SearchOption.AllDirectories).Sum(file => new FileInfo(file).Length);
        Console.WriteLine($"{game.mapVo.allBuildingVoList.Count} buildings, {size / 1024} KB");
        Console.WriteLine($"A frame with {Zombies} zombies takes {usual.Median():0.0} ms, and {saving.Median():0.0} ms if it saves "
            + $"(from {saving.Min():0.0} to {saving.Max():0.0}), with {garbage.Median() / 1024} KB of garbage");
        // The limit is 16.67 / 4, about 4.17 ms: medians of 6 and 10 ms pass, 6 and 10.5 ms fail.
        if (saving.Median() - usual.Median() > Frame / 4) Environment.ExitCode = 1;
    }

    private static double Measure(LoggedInGame played)
    {
        var start = ThreadClock.Milliseconds;
        played.Step();
        return ThreadClock.Milliseconds - start;
    }

    /// <summary>
    /// Gives a building 33 more active and 22 more passive things: three and two for each of its
    /// eleven rooms.
    /// </summary>
    private static void LiveIn(BuildingVo building)
    {
        building.isAlreadyGenerate = true;
        for (var room = 0; room < RoomsEach; room++)
        {
            Add(building.allActiveCreateStuffList, new BuildingStuffVoBasic());
            Add(building.allActiveCreateStuffList, new DoorStuffVo { blood = 80 });
            Add(building.allActiveCreateStuffList, new ActorVo { blood = 40, maxBlood = 60 });
            Add(building.allPassiveCreateStuffList, new BlackCoverVo { isHide = true });

            var chest = new ChestVo();
            Add(building.allPassiveCreateStuffList, chest);
            foreach (var id in (string[])[Goods.Planks, Goods.Scrap, Goods.Bread]) chest.AddItemVoNumInChest(ItemVo.GetNewOne(id, 0), 2);
        }
    }

    private static void Add(List<BuildingStuffVoBasic> list, BuildingStuffVoBasic stuff)
    {
        (stuff.posV3, stuff.localScaleV3) = (new Vector3(list.Count * 1.37f, 4.73f, 0.1f), Vector3.One);
        (stuff.prefabID, stuff.UID) = ("Room_" + list.Count, QBUUID.instance.GetShortUID());
        // Comes last, because the place and the prefabID are taken from the count before adding:
        // into an empty list go x = 0, 1.37, 2.74 and so on.
        list.Add(stuff);
    }
}
