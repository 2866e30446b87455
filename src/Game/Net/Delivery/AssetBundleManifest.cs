namespace KeepTheLamp;

/// <summary>Says of every bundle that is on offer which version it is. Travels as the one asset of a bundle of its own.</summary>
public sealed class AssetBundleManifest
{
    public const string AssetName = "AssetBundleManifest";

    public Dictionary<string, BundleInfo> bundles = [];

    /// <returns>Empty for a bundle that isn't on offer.</returns>
    public string GetAssetBundleHash(string name) => bundles.GetValueOrDefault(name)?.hash ?? "";
}

public sealed class BundleInfo
{
    /// <summary>128 bits over its bytes, as lower-case hexadecimal digits.</summary>
    public string hash = "";
    public string[] dependencies = [];
}
