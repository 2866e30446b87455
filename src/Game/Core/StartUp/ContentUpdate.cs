using KeepTheLamp.Tessbind;

namespace KeepTheLamp;

/// <summary>
/// Compares the files of an update with those that are here, and fetches what differs, one after the other. The update
/// before it counts until all of them have come and are what the signed list says.
/// </summary>
[NoScripts]
internal sealed class ContentUpdate
{
    /// <summary>In seconds. The player wants to play, and sees no picture yet: an update can wait for the next start.</summary>
    private const float Patience = 5;

    /// <summary>Something is missing here, or differs.</summary>
    public bool HasNews { get; private set; }

    /// <summary>The one that is on its way; none between two updates.</summary>
    public string? CurrentFile { get; private set; }

    /// <summary>The share of its bytes that have come, from 0 to 1.</summary>
    public float Progress { get; private set; }

    /// <summary>Why the last update broke off, for the player to read.</summary>
    public string? Failure { get; private set; }

    private static string Address => Settings.Current.ContentServer is { Length: > 0 } server ? $"{server}{App.Version}/" : "";

    /// <summary>Tells what is new, in the words of the content server.</summary>
    public static void Describe(Action<byte[]?> found) => Web.Get(Address + "desc.txt", found);

    /// <summary>Without a list from whoever hands out this game there is nothing new.</summary>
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

        // With all files here, a list that is newer, or was damaged on the disk, is not worth a question.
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

    /// <summary>An old list is signed as well as a new one, and would bring back what has been put right since.</summary>
    private static bool IsOutdated(UpdateList list) => list.Number < UpdateFolder.InForce.ReadList(reason => Log.Warning(reason))?.Number;
}
