using System.Text;

namespace KeepTheLamp.LocalServer;

/// <summary>Delivers the tables that came with the game, in the form in which a server far away would.</summary>
internal static class ContentServer
{
    private static readonly Lazy<byte[]> manifest = new(() =>
    {
        var known = new AssetBundleManifest { bundles = { [PackagedTables.BundleName] = new BundleInfo { hash = PackagedTables.Hash } } };
        return AssetBundle.Pack([KeyValuePair.Create(AssetBundleManifest.AssetName, Encoding.UTF8.GetBytes(Json.Write(known)))]);
    });

    /// <returns>None for what isn't there.</returns>
    public static byte[]? Find(string path) => path switch
    {
        "/content/Android/Android" => manifest.Value,
        "/content/Android/" + PackagedTables.BundleName => PackagedTables.Bundle,

        // Nothing here is newer than what the player already has.
        _ when path.EndsWith("/files.txt", StringComparison.Ordinal) => [],
        _ => null,
    };
}
