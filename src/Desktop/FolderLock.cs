using System.Diagnostics;
using System.Diagnostics.CodeAnalysis;

namespace KeepTheLamp.Desktop;

/// <summary>Keeps a second copy of the game out of the player's folder. The system releases the lock however the program ends.</summary>
internal sealed class FolderLock : IDisposable
{
    /// <summary>How long to wait for a game that is just being closed, or was killed, to release its folder.</summary>
    private static readonly TimeSpan patience = TimeSpan.FromSeconds(2.5);

    private static readonly TimeSpan breath = TimeSpan.FromSeconds(0.05);

    private readonly FileStream? file;

    [SuppressMessage("ApiDesign", "RS0030", Justification = "There are no frames yet.")]
    public FolderLock(string folder)
    {
        var path = Path.Combine(folder, "running.lock");
        for (var start = Stopwatch.GetTimestamp(); ; Thread.Sleep(breath))
        {
            try
            {
                Directory.CreateDirectory(folder);
                file = new FileStream(path, FileMode.OpenOrCreate, FileAccess.Read, FileShare.None);
                return;
            }
            catch (Exception fault) when (SafeFile.IsRefusal(fault))
            {
                // Where not even an empty file can be made, nobody can overwrite a game either.
                if (fault is not IOException || !File.Exists(path)) return;

                IsHeldByAnother = Stopwatch.GetElapsedTime(start) > patience;
                if (IsHeldByAnother) return;
            }
        }
    }

    public bool IsHeldByAnother { get; }

    public void Dispose() => file?.Dispose();
}
