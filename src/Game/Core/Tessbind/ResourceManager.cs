using System.Text;

namespace KeepTheLamp.Tessbind;

/// <summary>
/// Puts a downloaded content update into use: its files replace those that came with the game. The resource
/// "Prefab/GUI/Tips" is the asset "Tips" of the bundle "prefab_gui_tips", and a scene is found in the same way.
/// </summary>
[NoScripts]
public sealed class ResourceManager : Singleton<ResourceManager>
{
    private readonly Dictionary<string, UpdateFile> downFiles = [];
    private readonly Dictionary<string, AssetBundle?> bundles = [];

    /// <summary>To be called after the update, before anything is looked up.</summary>
    public void Initialize()
    {
        bundles.Clear();
        downFiles.Clear();
        foreach (var file in UpdateFolder.InForce.ReadList()?.Files ?? [])
        {
            if (file.Path.Contains('/') && !downFiles.TryAdd(file.Name, file))
                Log.Warning($"The update brings \"{file.Name}\" twice; the first one counts.");
        }

        Resources.Delivered = downFiles.Count > 0 ? FindDelivered : null;
        Resources.Unload();
        World.AtReset(() => Resources.Delivered = null);
    }

    /// <returns>Null when the bundle is missing or damaged.</returns>
    public AssetBundle? LoadAssetBundle(string bundleName)
    {
        if (bundles.TryGetValue(bundleName, out var bundle)) return bundle;
        return bundles[bundleName] = downFiles.TryGetValue(bundleName, out var file) ? Open(file) : null;
    }

    /// <summary>Runs the hot-fix scripts of the update, which mend what can't wait for the next version of the game.</summary>
    public void LoadLuaFile()
    {
        if (LoadAssetBundle(AppConst.ScriptBundle) is not { } scripts) return;
        foreach (var name in scripts.Names)
        {
            if (Readable(name, () => scripts.Load(name)) is { } script) HotFixes.Run(name, Encoding.UTF8.GetString(script));
        }
    }

    private static AssetBundle? Open(UpdateFile file)
    {
        if (UpdateFolder.InForce.Read(file) is { } bytes) return Readable(file.Path, () => AssetBundle.Open(bytes));

        Log.Error($"The update of \"{file.Path}\" is damaged or missing, so it doesn't count.");
        return null;
    }

    /// <summary>Reads a part of the update. If it can't be read, it is logged and left out, and the game can still be played.</summary>
    private static T? Readable<T>(string what, Func<T?> read) where T : class
    {
        try
        {
            return read();
        }
        catch (FormatException fault)
        {
            Log.Error($"The update of \"{what}\" doesn't count: {fault.Message}");
            return null;
        }
    }

    private byte[]? FindDelivered(string path, string extension) => Readable(path, () =>
        LoadAssetBundle(path.Replace('/', '_').ToLowerInvariant())?.Load(path[(path.LastIndexOf('/') + 1)..] + extension));
}
