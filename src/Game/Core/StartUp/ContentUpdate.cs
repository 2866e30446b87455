using KeepTheLamp.Tessbind;

namespace KeepTheLamp;

/// <summary>
/// Downloads a content update: the files that differ from those on this machine, one after the other. The update
/// before it counts until all of them have come and are what the signed list says.
/// </summary>
[NoScripts]
internal sealed class ContentUpdate
{
    /// <summary>
    /// How many seconds the start waits for news of an update. The player sees no picture yet, and the update can wait for the next start.
    /// </summary>
    private const float Patience = 5;

    /// <summary>Whether there are files to download.</summary>
    public bool HasNews { get; private set; }

    /// <summary>The file that is being downloaded; null between two updates.</summary>
    public string? CurrentFile { get; private set; }

    /// <summary>How much of that file has come, from 0 to 1.</summary>
    public float Progress { get; private set; }

    /// <summary>Why the last update broke off, for the player to read.</summary>
    public string? Failure { get; private set; }

    private static string Address => Settings.Current.ContentServer is { Length: > 0 } server ? $"{server}{App.Version}/" : "";

    /// <summary>Fetches the text that says what is new in the update.</summary>
    public static void Describe(Action<byte[]?> found) => Web.Get(Address + "desc.txt", found);

    /// <summary>Finds out whether there is an update. Only a list that the publisher has signed counts.</summary>
    public IEnumerator<Wait> Check()
    {
        HasNews = false;
        UpdateFolder.TidyUp();
        UpdateList? list = null;
        var isRead = false;
        FetchList(found => (list, isRead) = (found, true));
        var end = Time.RealNow + Patience;
        yield return Wait.Until(() => isRead || Time.RealNow > end);
        if (list == null) yield break;

        var here = UpdateFolder.InForce;
        HasNews = list.Files.Any(file => here.Read(file) == null);

        // All files are here already. Only the list is newer, or was damaged on the disk, so it is replaced without asking the player.
        if (!HasNews && here.ReadList(_ => { })?.Text.SequenceEqual(list.Text) != true) here.TryWrite(list);
    }

    public IEnumerator<Wait> Fetch()
    {
        Failure = null;
        UpdateList? list = null;
        var isRead = false;
        FetchList(found => (list, isRead) = (found, true));
        yield return Wait.Until(() => isRead);
        if (list == null)
        {
            Failure = AppConst.FileName;
            yield break;
        }

        var next = UpdateFolder.Next;
        foreach (var file in list.Files.Where(file => next.Read(file) == null))
        {
            var bytes = UpdateFolder.InForce.Read(file);
            if (bytes == null)
            {
                (CurrentFile, Progress) = (file.Name, 0);
                Web.Get(Address + file.Path, answer => (bytes, CurrentFile) = (answer, null), share => Progress = share);
                yield return Wait.Until(() => CurrentFile == null);
            }
            if (bytes != null && file.Matches(bytes) && next.TryWrite(file.Path, bytes)) continue;

            Failure = file.Name;
            yield break;
        }
        if (!next.TryWrite(list) || !UpdateFolder.TrySwap()) Failure = AppConst.FileName;
    }

    private static void FetchList(Action<UpdateList?> found)
    {
        if (Address == "")
        {
            found(null);
            return;
        }
        Web.Get(Address + AppConst.FileName, text =>
        {
            if (text == null) found(null);
            else Web.Get(Address + AppConst.SignatureName, signature =>
                found(signature != null && UpdateList.Open(text, signature) is { } list && !IsOutdated(list) ? list : null));
        });
    }

    /// <summary>Whether a list is older than the installed one. Its signature is valid too, but it would bring old faults back.</summary>
    private static bool IsOutdated(UpdateList list) => list.Number < UpdateFolder.InForce.ReadList(reason => Log.Warning(reason))?.Number;
}
