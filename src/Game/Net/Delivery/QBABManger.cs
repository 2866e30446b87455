using System.Security.Cryptography;
using System.Text;

namespace KeepTheLamp;

/// <summary>
/// Downloads bundles of tables and texts from the server, except those that came with the game or lie on the disk already.
/// </summary>
[NoScripts]
public sealed class QBABManger : Singleton<QBABManger>
{
    /// <summary>The server's folder with the bundles, and the name of the manifest in it. All machines use the same.</summary>
    private const string Platform = "Android";

    private readonly Dictionary<string, AssetBundle> opened = [];
    private AssetBundleManifest? offered;
    private string folderUrl = "";

    /// <param name="serverURL">Ends in "/".</param>
    public void Initialize(string serverURL, Action finishCallback, Action onErrorCallback)
    {
        folderUrl = serverURL;
        offered = null;
        opened.Clear();
        Fetch(Platform, file =>
        {
            offered = ReadManifest(file);
            RemoveOldBundles(offered);
            finishCallback();
        }, onErrorCallback);
    }

    public void GetAB(string abName, Action<AssetBundle> finishCallback, Action onErrorCallback)
    {
        var hash = offered?.GetAssetBundleHash(abName) ?? "";
        if (opened.TryGetValue(abName, out var loaded)) finishCallback(loaded);
        else if (hash.Length == 0) Fail($"The server has no bundle \"{abName}\"", onErrorCallback);
        else if (FindHere(abName, hash) is { } here) Use(here, Open, onErrorCallback);
        else Fetch(abName, file =>
        {
            if (Util.md5(file) != hash) throw new FormatException($"The bundle \"{abName}\" came damaged");
            Keep(file, hash);
            Open(file);
        }, onErrorCallback);

        void Open(byte[] file) => finishCallback(opened[abName] = AssetBundle.Open(file));
    }

    /// <summary>Frees the bundle's memory. If it is needed again, it is read from the disk.</summary>
    public void UnloadAB(string abName) => opened.Remove(abName);

    private static byte[]? FindHere(string name, string hash)
    {
        if (name == PackagedTables.BundleName && hash == PackagedTables.Hash) return PackagedTables.Bundle;
        if (!File.Exists(KeptFile(hash))) return null;

        var kept = File.ReadAllBytes(KeptFile(hash));
        return Util.md5(kept) == hash ? kept : null;
    }

    // The hash comes from the server, so it is turned into a harmless file name, with code that scripts can't replace.
    private static string KeptFile(string hash) =>
        Path.Combine(App.DataFolder, "Bundles", Convert.ToHexStringLower(MD5.HashData(Encoding.UTF8.GetBytes(hash))));

    /// <summary>Keeps a bundle on the disk. If the disk is full, the game goes on without that.</summary>
    private static void Keep(byte[] file, string hash)
    {
        try
        {
            SafeFile.Write(KeptFile(hash), file);
        }
        catch (Exception fault) when (SafeFile.IsRefusal(fault))
        {
            Log.Warning("A bundle has to be fetched again next time: " + fault.Message);
        }
    }

    /// <summary>Deletes the bundles that the server no longer offers.</summary>
    private static void RemoveOldBundles(AssetBundleManifest manifest)
    {
        var folder = Path.GetDirectoryName(KeptFile(""))!;
        if (!Directory.Exists(folder)) return;

        var current = manifest.bundles.Values.Select(bundle => KeptFile(bundle.hash)).ToHashSet();
        try
        {
            foreach (var file in Directory.GetFiles(folder).Where(file => !current.Contains(file))) File.Delete(file);
        }
        catch (Exception fault) when (SafeFile.IsRefusal(fault))
        {
            Log.Warning("An old bundle couldn't be removed: " + fault.Message);
        }
    }

    private static AssetBundleManifest ReadManifest(byte[] file)
    {
        var manifest = AssetBundle.Open(file).Load(AssetBundleManifest.AssetName) ?? throw new FormatException("The manifest is empty");
        return Json.Read<AssetBundleManifest>("Manifest", Encoding.UTF8.GetString(manifest));
    }

    private void Fetch(string name, Action<byte[]> use, Action onError)
    {
        var url = $"{folderUrl}{Platform}/{name}";
        if (!url.StartsWith("https://", StringComparison.OrdinalIgnoreCase))
        {
            Fail("[QBAB] no safe address: " + url, onError);
            return;
        }
        Web.Get(url, file =>
        {
            if (file == null) Fail("[QBAB] get ab on error:\nURL:" + url, onError);
            else Use(file, use, onError);
        });
    }

    /// <summary>
    /// Reads a bundle. It can be broken in any way, so every exception calls <paramref name="onError"/>: the player is waiting.
    /// </summary>
    private static void Use(byte[] file, Action<byte[]> use, Action onError)
    {
        try
        {
            use(file);
        }
        catch (Exception fault)
        {
            Fail("[QBAB] " + fault.Message, onError);
        }
    }

    private static void Fail(string reason, Action onError)
    {
        Log.Error(reason);
        onError();
    }
}
