using KeepTheLamp.Engine.Tests;

namespace KeepTheLamp.Bench.Soak;

/// <summary>Tells what has gone wrong, with the seed, the time of play, a picture and the last steps.</summary>
internal sealed class Findings
{
    private const int LinesOfStack = 10;

    private readonly Lazy<string> folder = new(() => Directory.CreateTempSubdirectory("soak").FullName);
    private readonly HashSet<string> errors = [], warnings = [];
    private readonly Queue<LogMessage> untold = [];
    private int deadEnds, stalls, pictures;

    public Findings() => Log.Received.Add(message =>
    {
        if (message.Kind == LogKind.Warning && warnings.Add(message.Text)) untold.Enqueue(message with { Stack = Environment.StackTrace });
        if (message.Kind is not (LogKind.Info or LogKind.Warning) && errors.Add(message.Text + WhereFrom(message))) untold.Enqueue(message);
    });

    public SortedSet<string> WindowsSeen { get; } = [];

    public bool HasFaults => errors.Count + deadEnds > 0;

    /// <summary>Between two frames, when a picture can be taken.</summary>
    public void TellErrors(Sitting sitting)
    {
        while (untold.TryDequeue(out var message))
            Tell(sitting, $"{(message.Kind == LogKind.Warning ? "WARNING" : "ERROR")} {message.Text}\n{WhereFrom(message)}");
    }

    public void DeadEnd(Sitting sitting, string why)
    {
        deadEnds++;
        Tell(sitting, $"DEAD END {why}");
    }

    /// <summary>The bot gave up. That is no fault of the game where there is another way on, but worth a look.</summary>
    public void Stall(Sitting sitting, string why)
    {
        stalls++;
        Tell(sitting, $"STALL {why}");
    }

    public override string ToString() =>
        $"{errors.Count} different errors, {deadEnds} dead ends, {warnings.Count} warnings, {stalls} stalls of the bot";

    private void Tell(Sitting sitting, string what)
    {
        var picture = Path.Combine(folder.Value, $"{++pictures}.png");
        TestGame.Draw(picture);
        Console.WriteLine($"{what}\n  {sitting.Whereabouts}: {picture}\n{sitting.LastSteps}");
    }

    private static string WhereFrom(LogMessage error) =>
        string.Join('\n', error.Stack.Split('\n')
            .Where(line => line.Contains("KeepTheLamp") && !line.Contains("Engine.Log."))
            .Take(LinesOfStack));
}
