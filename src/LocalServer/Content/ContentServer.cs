using System.Text;

namespace KeepTheLamp.LocalServer;

/// <summary>Answers as a remote content server would, with the tables that came with the game.</summary>
internal static class ContentServer
{
    private static readonly Lazy<byte[]> manifest = new(() =>
    {
        var known = new AssetBundleManifest { bundles = { [PackagedTables.BundleName] = new BundleInfo { hash = PackagedTables.Hash } } };
        return AssetBundle.Pack([KeyValuePair.Create(AssetBundleManifest.AssetName, Encoding.UTF8.GetBytes(Json.Write(known)))]);
    });

    /// <returns>Null when there is no such file.</returns>
    public static byte[]? Find(string path) => path switch
    {
        "/content/Android/Android" => manifest.Value,
        "/content/Android/" + PackagedTables.BundleName => PackagedTables.Bundle,

        // An empty list of files: there is no update.
        _ when path.EndsWith("/files.txt", StringComparison.Ordinal) => [],
        _ => null,
    };
}
