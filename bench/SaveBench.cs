using System.Diagnostics;
using KeepTheLamp.Tests;

namespace KeepTheLamp.Bench;

/// <summary>A frame that saves game and books late in a long run, when every building has been searched. Target: under 20 ms.</summary>
public static class SaveBench
{
    private const int RoomsEach = 30;
    private const int ItemsInStorage = 200;
    private const int Saves = 100;

    public static void Run()
    {
        using var played = new LoggedInGame().NewRun();
        var game = VoManger.instance;
        game.mapVo.allBuildingVoList.ForEach(LiveIn);
        for (var i = 0; i < ItemsInStorage; i++) game.gameVo.storageBox.AddItemVoNumInChest(ItemVo.GetNewOne(Goods.Bat, 0), 1);

        var times = new List<double>();
        for (var i = 0; i < Saves; i++)
        {
            var start = Stopwatch.GetTimestamp();
            game.Save();
            played.Step();
            times.Add(Stopwatch.GetElapsedTime(start).TotalMilliseconds);
            SaveFile.FinishWriting();
        }

        var size = Directory.GetFiles(App.DataFolder, "save.data", SearchOption.AllDirectories).Sum(file => new FileInfo(file).Length);
        Console.WriteLine($"{game.mapVo.allBuildingVoList.Count} buildings, {size / 1024} KB");
        Console.WriteLine($"first save {times[0]:0.0} ms, then between {times.Min():0.0} and {times.Skip(1).Max():0.0} ms, "
            + $"half of them under {times.Median():0.0} ms");
    }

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
        list.Add(stuff);
    }
}
