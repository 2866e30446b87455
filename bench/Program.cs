using KeepTheLamp.Bench;
using KeepTheLamp.Bench.Beginner;

// dotnet run -c Release --project bench -- NAME
var benches = new Dictionary<string, Action>
{
    ["animation"] = AnimationBench.Run,
    ["bag"] = BagBench.Run,
    ["beginner"] = BeginnerBench.Run,
    ["buildings"] = BuildingBench.Run,
    ["drawing"] = DrawBench.Run,
    ["fight"] = FightBench.Run,
    ["kills"] = KillBench.Run,
    ["map"] = MapBench.Run,
    ["mashing"] = MashBench.Run,
    ["physics"] = PhysicsBench.Run,
    ["saving"] = SaveBench.Run,
    ["sounds"] = SoundBench.Run,
    ["start"] = StartBench.Run,
    ["tables"] = TableLoad.Run,
    ["trees"] = TreeBench.Run,
    ["ui"] = UiBench.Run,
};

if (args is [var name] && benches.TryGetValue(name, out var run)) run();
else Console.WriteLine("Choose one: " + string.Join(", ", benches.Keys));
