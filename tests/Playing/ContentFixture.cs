namespace KeepTheLamp.Engine.Tests;

/// <summary>A content folder of a test's own, until it is disposed.</summary>
public sealed class ContentFixture : IDisposable
{
    private readonly ContentFolder before = Resources.Folder;
    private readonly string root = Path.Combine(Directory.CreateTempSubdirectory("content").FullName, "content");

    public ContentFixture(params (string Path, string Text)[] files)
    {
        foreach (var (path, text) in files)
        {
            var file = Path.Combine(root, path);
            Directory.CreateDirectory(Path.GetDirectoryName(file)!);
            File.WriteAllText(file, text);
        }
        Resources.Folder = new ContentFolder(root);
    }

    public void Dispose()
    {
        Resources.Folder = before;
        Directory.Delete(Path.GetDirectoryName(root)!, recursive: true);
    }
}
