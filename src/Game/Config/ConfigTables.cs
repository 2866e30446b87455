namespace KeepTheLamp;

/// <summary>Every table document with its reader, in the order in which they build on each other.</summary>
public static class ConfigTables
{
    private static readonly (string Document, Action<string> Initialize)[] order =
    [
    ];

    /// <param name="getJson">The text of a document by its name, such as "ItemConfig".</param>
    public static void Load(Func<string, string> getJson)
    {
        foreach (var (document, initialize) in order) initialize(getJson(document));
    }
}
