namespace KeepTheLamp.Engine;

/// <summary>Guesses which known name was meant by a wrong one, for error messages.</summary>
public static class Nearest
{
    /// <returns>" (did you mean "BagDialog"?)", or nothing when no name is known.</returns>
    public static string Hint(string wrong, IEnumerable<string> known) =>
        known.MinBy(name => Distance(wrong, name)) is { } nearest ? $" (did you mean \"{nearest}\"?)" : "";

    /// <summary>How many letters have to be added, removed or changed.</summary>
    private static int Distance(string a, string b)
    {
        var row = Enumerable.Range(0, b.Length + 1).ToArray();
        for (var i = 1; i <= a.Length; i++)
        {
            var diagonal = row[0];
            row[0] = i;
            for (var j = 1; j <= b.Length; j++)
            {
                var change = diagonal + (char.ToLowerInvariant(a[i - 1]) == char.ToLowerInvariant(b[j - 1]) ? 0 : 1);
                diagonal = row[j];
                row[j] = Math.Min(change, Math.Min(row[j], row[j - 1]) + 1);
            }
        }
        return row[b.Length];
    }
}
