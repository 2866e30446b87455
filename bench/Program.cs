/*
 * Runs one benchmark, which the first argument picks by name from a table of actions. Entries that
 * take settings are lambdas, so the other arguments are read by their place, through Seeds and
 * Number or directly, only once that entry runs. Without a known name it prints the keys of the
 * table.
 */
using System.Globalization;
using KeepTheLamp.Bench;
using KeepTheLamp.Bench.Loudness;
using KeepTheLamp.Bench.Soak;
using KeepTheLamp.Bench.Story;
using KeepTheLamp.Bench.Survival;

// dotnet run -c Release --project bench -- NAME
var benches = new Dictionary<string, Action>
{
    ["animation"] = AnimationBench.Run,
    ["bag"] = BagBench.Run,
    ["buildings"] = BuildingBench.Run,
    ["doors"] = DoorBench.Run,
    ["drawing"] = DrawBench.Run,
    ["fight"] = FightBench.Run,
    ["firstday"] = () => BotBench.FirstDay(Seeds(usual: 20)),
    ["frames"] = () => FrameBench.Run(isWiped: args.ElementAtOrDefault(1) == "wiped"),
    ["home"] = HomeBench.Run,
    ["kills"] = () => KillBench.Run(kills: Number(1, usual: 500), only: args.ElementAtOrDefault(2) ?? ""),
    ["life"] = () => Life.Tell(seed: Number(1, usual: 1), player: args.ElementAtOrDefault(2) ?? Life.Good, cities: Number(3, usual: 1)),
    ["loudness"] = () => LoudnessBench.Run(only: args.ElementAtOrDefault(1) ?? "", recording: args.ElementAtOrDefault(2)),
    ["map"] = MapBench.Run,
    ["mashing"] = MashBench.Run,
    ["monkey"] = () => SoakBench.Screens(seed: Number(1, usual: 1), only: args.ElementAtOrDefault(2) ?? ""),
    ["nightframes"] = NightBench.Frames,
    ["nights"] = () => NightBench.Play(Seeds(usual: 3), only: Number(3, usual: 0)),
    ["physics"] = PhysicsBench.Run,
    ["places"] = () => PlaceBench.Play(Seeds(usual: 1), only: args.ElementAtOrDefault(3) ?? ""),
    ["saving"] = SaveBench.Run,
    ["soak"] = () =>
        SoakBench.Run(hours: args.Length > 1 ? double.Parse(args[1], CultureInfo.InvariantCulture) : 1, seed: Number(2, usual: 1)),
    ["sounds"] = SoundBench.Run,
    ["start"] = StartBench.Run,
    ["story"] = () => StoryBench.Run(Seeds(usual: 1), isBold: args.ElementAtOrDefault(3) == "bold"),
    ["survival"] = () => SurvivalBench.Run(Seeds(usual: 20), only: args.ElementAtOrDefault(3), cities: Number(4, usual: 1)),
    ["tables"] = TableLoad.Run,
    ["tour"] = () => BotBench.Tour(Seeds(usual: 22)),
    ["trees"] = TreeBench.Run,
    ["ui"] = UiBench.Run,
};

// The pattern doesn't match an empty command line, so that case and an unknown name both end in
// the list of choices. The lookup heeds case: "Soak" finds nothing.
if (args is [var name, ..] && benches.TryGetValue(name, out var run)) run();
else Console.WriteLine("Choose one: " + string.Join(", ", benches.Keys));

// The count comes before the first seed: "survival 5 10" plays seeds 10 to 14, and "survival"
// alone 1 to 20. Range throws on a negative count.
IEnumerable<int> Seeds(int usual) => Enumerable.Range(start: Number(2, usual: 1), count: Number(1, usual));

// A missing argument and one that is no whole number both give the usual value, without a message.
int Number(int place, int usual) => place < args.Length && int.TryParse(args[place], out var number) ? number : usual;
