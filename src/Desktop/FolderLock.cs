namespace KeepTheLamp.Desktop;

/// <summary>Keeps a second copy of the game out of the player's folder. The system lets go of it however the program ends.</summary>
internal sealed class FolderLock : IDisposable
{
    private readonly FileStream? file;

    public FolderLock(string folder)
    {
        var path = Path.Combine(folder, "running.lock");
        try
        {
            Directory.CreateDirectory(folder);
            file = new FileStream(path, FileMode.OpenOrCreate, FileAccess.Read, FileShare.None);
        }
        catch (Exception fault) when (SafeFile.IsRefusal(fault))
        {
            // Where not even an empty file can be made, nobody can overwrite a game either.
            IsHeldByAnother = fault is IOException && File.Exists(path);
        }
    }

    public bool IsHeldByAnother { get; }

    public void Dispose() => file?.Dispose();
}
