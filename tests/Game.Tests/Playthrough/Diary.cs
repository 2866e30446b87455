namespace KeepTheLamp.Tests.Playthrough;

/// <summary>The steps of the bot, to find out why it has failed.</summary>
public sealed class Diary
{
    private const int StepsShown = 25;

    private readonly List<(string Time, string Step)> entries = [];

    /// <summary>Sent with each new entry.</summary>
    public event Action<string>? Written;

    public string LastSteps => string.Join('\n', entries.TakeLast(StepsShown).Select(entry => $"  {entry.Time}  {entry.Step}"));

    /// <summary>How many steps begin with these words.</summary>
    public int Count(string words) => entries.Count(entry => entry.Step.StartsWith(words, StringComparison.Ordinal));

    /// <summary>Deletes all but the last steps, so that the memory of a long diary isn't taken for a leak of the game.</summary>
    public void Forget() => entries.RemoveRange(0, Math.Max(0, entries.Count - StepsShown));

    /// <summary>Adds a step. The same step several times in a row is written once.</summary>
    public void Write(string step)
    {
        if (entries is [.., var last] && last.Step == step) return;
        var (date, body) = (Sight.Run.date, Sight.Vitals);
        entries.Add(($"day {date.day + 1} {date.hour:00}:{date.min:00}, health {body.currentBlood}, food {body.currentHungry}, "
            + $"stamina {body.currentEnergy}:", step));
        Written?.Invoke($"{entries[^1].Time}  {step}");
    }
}
