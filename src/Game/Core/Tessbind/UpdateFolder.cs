namespace KeepTheLamp.Tessbind;

/// <summary>A folder with the files of one update, its list and the list's signature.</summary>
/// <param name="root">Without a "/" at its end.</param>
[NoScripts]
internal sealed class UpdateFolder(string root)
{
    /// <summary>The folder of the installed update.</summary>
    public static UpdateFolder InForce => new(Home);

    /// <summary>The folder into which the next update is downloaded. It isn't used before it is complete.</summary>
    public static UpdateFolder Next => new(Beside);

    private static string Home => Util.DataPath.TrimEnd('/');

    private static string Beside => Home + ".next";

    private static string Before => Home + ".before";

    /// <summary>Replaces the installed update by <see cref="Next"/>.</summary>
    public static bool TrySwap()
    {
        var isSwapped = Try(() =>
        {
            if (Directory.Exists(Home)) Directory.Move(Home, Before);
            Directory.Move(Beside, Home);
        });
        TidyUp();
        return isSwapped;
    }

    /// <summary>Deletes the update before. If the program ended in the middle of a swap, that update is put back instead.</summary>
    public static void TidyUp() => Try(() =>
    {
        if (!Directory.Exists(Before)) return;

        if (Directory.Exists(Home)) Directory.Delete(Before, recursive: true);
        else Directory.Move(Before, Home);
    });

    /// <returns>Null when there is no list with a valid signature.</returns>
    public UpdateList? ReadList(Action<string>? complain = null) =>
        Read(AppConst.FileName) is { } text && Read(AppConst.SignatureName) is { } signature
            ? UpdateList.Open(text, signature, complain)
            : null;

    /// <returns>Null when the file differs from what the list says.</returns>
    public byte[]? Read(UpdateFile file) => Read(file.Path) is { } bytes && file.Matches(bytes) ? bytes : null;

    public bool TryWrite(UpdateList list) => TryWrite(AppConst.FileName, list.Text) && TryWrite(AppConst.SignatureName, list.Signature);

    public bool TryWrite(string path, byte[] bytes) => Try(() => SafeFile.Write($"{root}/{path}", bytes));

    private byte[]? Read(string path)
    {
        byte[]? bytes = null;
        if (File.Exists($"{root}/{path}")) Try(() => bytes = File.ReadAllBytes($"{root}/{path}"));
        return bytes;
    }

    private static bool Try(Action work)
    {
        try
        {
            work();
            return true;
        }
        catch (Exception fault) when (fault is IOException or UnauthorizedAccessException)
        {
            Log.Error(fault.Message);
            return false;
        }
    }
}
