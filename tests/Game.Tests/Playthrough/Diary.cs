namespace KeepTheLamp.Tests.Playthrough;

/// <summary>What the bot has done, for whoever has to find out why it failed.</summary>
public sealed class Diary
{
    private const int StepsShown = 25;

    private readonly List<(string Time, string Step)> entries = [];

    /// <summary>For whoever follows the game as it is played.</summary>
    public event Action<string>? Written;

    public string LastSteps => string.Join('\n', entries.TakeLast(StepsShown).Select(entry => $"  {entry.Time}  {entry.Step}"));

    /// <summary>How many steps begin with these words.</summary>
    public int Count(string words) => entries.Count(entry => entry.Step.StartsWith(words, StringComparison.Ordinal));

    /// <summary>All but the last steps, so that a long run's diary isn't taken for a leak of the game.</summary>
    public void Forget() => entries.RemoveRange(0, Math.Max(0, entries.Count - StepsShown));

    /// <summary>A step that is tried again and again stands there once.</summary>
    public void Write(string step)
    {
        if (entries is [.., var last] && last.Step == step) return;
        var (date, body) = (Sight.Run.date, Sight.Vitals);
        entries.Add(($"day {date.day + 1} {date.hour:00}:{date.min:00}, health {body.currentBlood}, food {body.currentHungry}, "
            + $"stamina {body.currentEnergy}:", step));
        Written?.Invoke($"{entries[^1].Time}  {step}");
    }
}
