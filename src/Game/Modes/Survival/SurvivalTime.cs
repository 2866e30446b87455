namespace KeepTheLamp;

/// <summary>How long a run has lasted, in the large figures with which it ends.</summary>
public static class SurvivalTime
{
    public static string InFigures(GameDateTime date) =>
        InFigures(date.day, "day") + InFigures(date.hour, "hour") + InFigures(date.min, "min");

    private static string InFigures(int number, string unit) =>
        string.Concat($"{number}".Select(digit => $"<sprite=\"NumFont\" index={digit}>"))
        + $"<sprite=\"NumFont\" name=\"{unit}_{Current.Account.language}\">";
}
