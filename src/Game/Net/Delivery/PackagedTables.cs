namespace KeepTheLamp;

/// <summary>The tables and texts that came with the game, as the bundle in which a server would deliver them.</summary>
[NoScripts]
public static class PackagedTables
{
    public const string BundleName = "gameconfigs";

    private static readonly Lazy<byte[]> bundle = new(() => AssetBundle.Pack(
        from path in Resources.Folder.Files
        where path.StartsWith("Tables/", StringComparison.OrdinalIgnoreCase) && path.EndsWith(".json", StringComparison.OrdinalIgnoreCase)
        select KeyValuePair.Create(Path.GetFileName(path), File.ReadAllBytes(Path.Combine(Resources.Folder.Root, path)))));

    private static readonly Lazy<string> hash = new(() => Util.md5(bundle.Value));

    public static byte[] Bundle => bundle.Value;

    /// <summary>The hash of the bundle. Another version has another hash.</summary>
    public static string Hash => hash.Value;
}
