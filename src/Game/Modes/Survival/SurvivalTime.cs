namespace KeepTheLamp;

/// <summary>Writes the length of a run for the screens at its end.</summary>
public static class SurvivalTime
{
    public static string InFigures(GameDateTime date) =>
        InFigures(date.day, "day") + InFigures(date.hour, "hour") + InFigures(date.min, "min");

    private static string InFigures(int number, string unit) =>
        string.Concat($"{number}".Select(digit => $"<sprite=\"NumFont\" index={digit}>"))
        + $"<sprite=\"NumFont\" name=\"{unit}_{Current.Account.language}\">";
}
