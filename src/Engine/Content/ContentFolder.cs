namespace KeepTheLamp.Engine;

/// <summary>
/// The folder that designers edit. A resource path such as "Prefab/GUI/Dialogs/BagDialog" names a file below it:
/// any letter case, without its extension, and never anything outside.
/// </summary>
[NoScripts]
public sealed class ContentFolder
{
    private readonly Dictionary<string, string> files = new(StringComparer.OrdinalIgnoreCase);

    public ContentFolder(string root)
    {
        Root = Path.GetFullPath(root);
        foreach (var file in Directory.EnumerateFiles(Root, "*", SearchOption.AllDirectories))
            files[Path.GetRelativePath(Root, file).Replace('\\', '/')] = file;
    }

    public string Root { get; }

    /// <summary>All files, as paths below the folder with "/" and their extension.</summary>
    public IEnumerable<string> Files => files.Keys;

    /// <summary>The folder "content" beside the program, or above it while it is being developed.</summary>
    public static string Locate()
    {
        for (var folder = new DirectoryInfo(AppContext.BaseDirectory); folder != null; folder = folder.Parent)
        {
            var content = Path.Combine(folder.FullName, "content");
            if (Directory.Exists(content)) return content;
        }
        throw new DirectoryNotFoundException("The folder \"content\" is missing: it belongs beside the program.");
    }

    /// <summary>Only what the index knows can be read, so no path leads out of the folder.</summary>
    /// <param name="extension">With its dot, such as ".svg".</param>
    public string? Find(string path, string extension) => files.GetValueOrDefault(path + extension);
}
