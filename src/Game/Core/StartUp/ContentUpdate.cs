using KeepTheLamp.Tessbind;

namespace KeepTheLamp;

/// <summary>
/// Compares the files of an update with those that are here, and fetches what differs, one after the other. A file is written
/// only when all of it has come and is what the signed list says.
/// </summary>
[NoScripts]
internal sealed class ContentUpdate
{
    private byte[] listBytes = [];
    private byte[] signature = [];
    private int done;
    private int count;

    /// <summary>Something is missing here, or differs.</summary>
    public bool HasNews { get; private set; }

    /// <summary>The one that is on its way; none between two updates.</summary>
    public string? CurrentFile { get; private set; }

    /// <summary>The share of the files that are here, from 0 to 1.</summary>
    public float Progress => count == 0 ? 0 : (float)done / count;

    /// <summary>Why the last update broke off, for the player to read.</summary>
    public string? Failure { get; private set; }

    private static string Address => Settings.Current.ContentServer is { Length: > 0 } server ? $"{server}{App.Version}/" : "";

    /// <summary>Without a list from whoever hands out this game there is nothing new.</summary>
    public IEnumerator<Wait> Check()
    {
        HasNews = false;
        UpdateList? list = null;
        var isRead = false;
        ReadList(found => (list, isRead) = (found, true));
        yield return Wait.Until(() => isRead);
        HasNews = list != null && list.Files.Any(file => !IsHere(file));
    }

    public IEnumerator<Wait> Fetch()
    {
        Failure = null;
        UpdateList? list = null;
        var isRead = false;
        ReadList(found => (list, isRead) = (found, true));
        yield return Wait.Until(() => isRead);
        if (list == null)
        {
            Failure = AppConst.FileName;
            yield break;
        }

        var missing = list.Files.Where(file => !IsHere(file)).ToList();
        (done, count) = (0, missing.Count);
        foreach (var file in missing)
        {
            CurrentFile = file.Name;
            byte[]? bytes = null;
            var isOver = false;
            Web.Get(Address + file.Path, answer => (bytes, isOver) = (answer, true));
            yield return Wait.Until(() => isOver);
            if (bytes == null || !file.Matches(bytes) || !TryWrite(file.Path, bytes))
            {
                Failure = file.Name;
                break;
            }
            done++;
        }
        CurrentFile = null;
        // The list comes last: until then the files of the update before it still count.
        if (Failure == null && !(TryWrite(AppConst.FileName, listBytes) && TryWrite(AppConst.SignatureName, signature))) Failure = AppConst.FileName;
    }

    private static bool IsHere(UpdateFile file)
    {
        try
        {
            var path = Util.DataPath + file.Path;
            return File.Exists(path) && file.Matches(File.ReadAllBytes(path));
        }
        catch (Exception fault) when (fault is IOException or UnauthorizedAccessException)
        {
            return false;
        }
    }

    private static bool TryWrite(string path, byte[] bytes)
    {
        try
        {
            var file = Path.GetFullPath(Util.DataPath + path);
            Directory.CreateDirectory(Path.GetDirectoryName(file)!);
            File.WriteAllBytes(file, bytes);
            return true;
        }
        catch (Exception fault) when (fault is IOException or UnauthorizedAccessException)
        {
            Log.Error(fault.Message);
            return false;
        }
    }

    private void ReadList(Action<UpdateList?> found)
    {
        if (Address == "")
        {
            found(null);
            return;
        }
        Web.Get(Address + AppConst.FileName, text => Web.Get(Address + AppConst.SignatureName, signed =>
        {
            (listBytes, signature) = (text ?? [], signed ?? []);
            found(text == null || signed == null ? null : UpdateList.Open(text, signed));
        }));
    }
}
