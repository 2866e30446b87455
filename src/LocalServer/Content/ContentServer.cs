using System.Security.Cryptography;
using System.Text;

namespace KeepTheLamp.LocalServer;

/// <summary>Delivers the tables that lie beside the game, in the form in which a server far away would.</summary>
internal sealed class ContentServer
{
    private const string Platform = "Android";
    private const string Tables = "gameconfigs";
    private const string Updates = "files.txt";

    private readonly Lazy<byte[]> tables;
    private readonly Lazy<byte[]> manifest;

    public ContentServer(ContentFolder content)
    {
        tables = new Lazy<byte[]>(() => AssetBundle.Pack(
            from path in content.Files
            where path.StartsWith("Tables/", StringComparison.OrdinalIgnoreCase) && path.EndsWith(".json", StringComparison.OrdinalIgnoreCase)
            select KeyValuePair.Create(Path.GetFileName(path), File.ReadAllBytes(Path.Combine(content.Root, path)))));
        manifest = new Lazy<byte[]>(() =>
        {
            var known = new AssetBundleManifest { bundles = { [Tables] = new BundleInfo { hash = Convert.ToHexStringLower(MD5.HashData(tables.Value)) } } };
            return AssetBundle.Pack([KeyValuePair.Create(AssetBundleManifest.AssetName, Encoding.UTF8.GetBytes(Json.Write(known)))]);
        });
    }

    /// <returns>None for what isn't there.</returns>
    public byte[]? Find(string path) => path switch
    {
        $"/content/{Platform}/{Platform}" => manifest.Value,
        $"/content/{Platform}/{Tables}" => tables.Value,

        // Nothing here is newer than what the player already has.
        _ when path.EndsWith("/" + Updates, StringComparison.Ordinal) => [],
        _ => null,
    };
}
