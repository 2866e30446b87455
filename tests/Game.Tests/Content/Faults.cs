namespace KeepTheLamp.Tests.Content;

/// <summary>Gathers all that is wrong in the content, so that one run names everything there is to mend.</summary>
public sealed class Faults
{
    private readonly List<string> found = [];

    /// <param name="where">File, then line or row, object and field: "Tables/ItemConfig.json itemList[3] Item1004.iconPath".</param>
    /// <param name="known">The names that would have been right. The report suggests the nearest one.</param>
    public void Add(string where, string what, string wrong = "", IEnumerable<string>? known = null) =>
        found.Add($"{where}: {what}{Nearest.Hint(wrong, known ?? [])}");

    public void AssertNone() =>
        Assert.That(found, Is.Empty, () => $"{found.Count} faults:\n" + string.Join('\n', found.Take(200)));
}
