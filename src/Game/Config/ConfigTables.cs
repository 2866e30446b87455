namespace KeepTheLamp;

/// <summary>Every table document with its reader, in the order in which they build on each other.</summary>
public static class ConfigTables
{
    /// <param name="getJson">The text of a document by its name, such as "ItemConfig".</param>
    public static void Load(Func<string, string> getJson)
    {
    }
}
