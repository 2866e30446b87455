using System.Text;

namespace KeepTheLamp.Engine;

/// <summary>Loads assets by their resource paths, each on its first use, and shares them from then on.</summary>
public static class Resources
{
    private sealed record Kind(string Extension, Func<string, byte[], Asset?> Read);

    private static readonly Dictionary<Type, List<Kind>> kinds = new()
    {
        [typeof(ObjectTemplate)] = [new(".xml", (path, bytes) => ObjectReader.ReadTemplate(path + ".xml", Encoding.UTF8.GetString(bytes)))],
        [typeof(ExternalTree)] = [new(Trees.TreeText.Extension, Trees.TreeReader.Read)],
        [typeof(Picture)] = [new(".svg", Picture.Read)],
        [typeof(Material)] = [new(".material", Material.Read)],
        [typeof(StateMachine)] = [new(MachineReader.Extension, MachineReader.Read)],
        [typeof(Font)] = [new(".font", Font.Read)],
        [typeof(AudioClip)] = [new(".patch", SoundLibrary.ReadEffect), new(".score", SoundLibrary.ReadMusic)],
    };

    private static readonly Dictionary<(Type, string), Asset?> loaded = [];
    private static ContentFolder? folder;

    [NoScripts]
    public static ContentFolder Folder
    {
        get => folder ??= new ContentFolder(ContentFolder.Locate());
        set
        {
            folder = value;
            Unload();
        }
    }

    /// <summary>
    /// Gives the bytes of a file from a content update, by path and extension. Such a file replaces the one in the folder.
    /// </summary>
    public static Func<string, string, byte[]?>? Delivered { get; set; }

    /// <summary>Tells how files of an extension become assets of a class.</summary>
    /// <param name="read">Gets the path without extension and the bytes; a fault is a <see cref="FormatException"/>.</param>
    public static void AddKind<T>(string extension, Func<string, byte[], T?> read) where T : Asset
    {
        if (!kinds.TryGetValue(typeof(T), out var known)) kinds[typeof(T)] = known = [];
        known.RemoveAll(kind => kind.Extension == extension);
        known.Add(new Kind(extension, read));
    }

    /// <summary>Loads an asset. When there is no such file, the result is null and nothing is logged.</summary>
    public static T? Load<T>(string path) where T : Asset => (T?)Load(typeof(T), path);

    public static Asset? Load(Type type, string path)
    {
        var key = (type, path.ToLowerInvariant());
        if (loaded.TryGetValue(key, out var asset)) return asset;

        // A template that uses itself finds null here, instead of loading itself for ever.
        loaded[key] = null;
        asset = Read(type, path);
        if (asset == null)
        {
            loaded.Remove(key);
            return null;
        }
        asset.Name = path[(path.LastIndexOf('/') + 1)..];
        return loaded[key] = asset;
    }

    public static string? ReadText(string path, string extension) =>
        ReadBytes(path, extension) is { } bytes ? Encoding.UTF8.GetString(bytes) : null;

    public static byte[]? ReadBytes(string path, string extension)
    {
        if (Delivered?.Invoke(path, extension) is { } delivered) return delivered;
        return Folder.Find(path, extension) is { } file ? File.ReadAllBytes(file) : null;
    }

    /// <summary>Says what is wrong with a path that gave nothing.</summary>
    public static string WhyMissing(Type type, string path) => PathsOf(type).Contains(path, StringComparer.OrdinalIgnoreCase)
        ? $"the {type.Name} \"{path}\" can't be read"
        : $"there is no {type.Name} \"{path}\"" + Nearest.Hint(path, PathsOf(type));

    /// <summary>The paths of all files of a class.</summary>
    public static IEnumerable<string> PathsOf(Type type) =>
        from kind in KindsOf(type)
        from file in Folder.Files
        where file.EndsWith(kind.Extension, StringComparison.OrdinalIgnoreCase)
        select file[..^kind.Extension.Length];

    /// <summary>Has every asset loaded anew at its next use. Those that are in use stay as they are.</summary>
    public static void Unload() => loaded.Clear();

    /// <summary>
    /// Frees the assets that are no longer in use. It takes a full garbage collection, so it belongs between two scenes. What is still
    /// held stays the one asset of its path: a picture in the atlas need not be drawn again, nor a sound worked out again.
    /// </summary>
    public static void UnloadUnused()
    {
        var known = loaded.ToDictionary(entry => entry.Key, entry => new WeakReference(entry.Value));
        loaded.Clear();
        Memory.Tidy();
        foreach (var (key, reference) in known)
        {
            if (reference.Target is Asset asset) loaded[key] = asset;
        }
    }

    private static Asset? Read(Type type, string path)
    {
        foreach (var kind in KindsOf(type))
        {
            if (ReadBytes(path, kind.Extension) is not { } bytes) continue;
            try
            {
                return kind.Read(path, bytes);
            }
            catch (FormatException fault)
            {
                Log.Error(fault.Message);
                return null;
            }
        }
        return null;
    }

    private static List<Kind> KindsOf(Type type) =>
        kinds.GetValueOrDefault(type) ?? throw new InvalidOperationException($"No file holds a {type.Name}.");
}
