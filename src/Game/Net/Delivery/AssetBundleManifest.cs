namespace KeepTheLamp;

/// <summary>
/// The list of all bundles that the server offers, with their versions. It is sent as a bundle that holds only this list.
/// </summary>
public sealed class AssetBundleManifest
{
    public const string AssetName = "AssetBundleManifest";

    public Dictionary<string, BundleInfo> bundles = [];

    /// <returns>The bundle's hash; empty if the server doesn't offer the bundle.</returns>
    public string GetAssetBundleHash(string name) => bundles.GetValueOrDefault(name)?.hash ?? "";
}

public sealed class BundleInfo
{
    /// <summary>The hash of the bundle's bytes: 128 bits as lower-case hexadecimal digits. Another version has another hash.</summary>
    public string hash = "";
    public string[] dependencies = [];
}
