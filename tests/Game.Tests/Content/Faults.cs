namespace KeepTheLamp.Tests.Content;

/// <summary>Gathers all that is wrong in the content, so that one run names everything there is to mend.</summary>
public sealed class Faults
{
    private readonly List<string> found = [];

    /// <param name="where">File, then line or row, object and field: "Tables/ItemConfig.json itemList[3] Item1004.iconPath".</param>
    /// <param name="known">The names that would have been right; the nearest one is suggested.</param>
    public void Add(string where, string what, string wrong = "", IEnumerable<string>? known = null)
    {
        var nearest = known?.MinBy(name => Distance(wrong, name));
        found.Add(nearest == null ? $"{where}: {what}" : $"{where}: {what} (did you mean \"{nearest}\"?)");
    }

    public void AssertNone() =>
        Assert.That(found, Is.Empty, () => $"{found.Count} faults:\n" + string.Join('\n', found.Take(200)));

    private static int Distance(string a, string b)
    {
        var row = Enumerable.Range(0, b.Length + 1).ToArray();
        for (var i = 1; i <= a.Length; i++)
        {
            var diagonal = row[0];
            row[0] = i;
            for (var j = 1; j <= b.Length; j++)
            {
                var change = diagonal + (a[i - 1] == b[j - 1] ? 0 : 1);
                diagonal = row[j];
                row[j] = Math.Min(change, Math.Min(row[j], row[j - 1]) + 1);
            }
        }
        return row[b.Length];
    }
}
