namespace KeepTheLamp.Tessbind;

/// <summary>The files that scripts may read: those of the update and those that came with the game, but none of the player's.</summary>
[NoScripts]
internal static class ScriptFiles
{
    public static string Content => ContentFolder.Locate() + "/";

    /// <param name="path">The path of a file of the content or of the update.</param>
    /// <exception cref="UnauthorizedAccessException">The path leads to any other place.</exception>
    public static byte[] Read(string path)
    {
        var update = Path.GetFullPath(Util.DataPath);
        var file = Path.GetFullPath(path, update);
        if (!IsBelow(update) && !IsBelow(Path.GetFullPath(Content))) throw new UnauthorizedAccessException($"{path} is not the game's");
        return File.ReadAllBytes(file);

        bool IsBelow(string folder) => file.StartsWith(folder, StringComparison.Ordinal);
    }
}
