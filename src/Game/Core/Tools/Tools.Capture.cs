namespace KeepTheLamp;

// A picture of the screen, for sharing.
public sealed partial class Tools
{
    private const string CaptureFile = "lastss.png";

    /// <summary>False while a picture is being taken.</summary>
    public bool shareImgFinish { get; private set; } = true;

    /// <summary>Where the last picture lies.</summary>
    public static string imagePath => Path.Combine(App.CacheFolder, CaptureFile);

    /// <summary>Ignored while another picture is being taken.</summary>
    /// <param name="shareCallBack">Called when the file is there; not when it couldn't be written.</param>
    public void ShareImage(Action? shareCallBack)
    {
        if (!shareImgFinish) return;

        shareImgFinish = false;
        StartRoutine(CaptureScreen(shareCallBack));
    }

    private IEnumerator<Wait> CaptureScreen(Action? onShareCallBack)
    {
        if (File.Exists(imagePath) && TryOnDisk(() => File.Delete(imagePath))) Log.Info($"{CaptureFile} deleted first!");
        yield return Wait.EndOfFrame;

        var png = Screen.Capture();
        yield return Wait.NextFrame;

        var isSaved = TryOnDisk(() =>
        {
            Directory.CreateDirectory(App.CacheFolder);
            File.WriteAllBytes(imagePath, png);
        });
        shareImgFinish = true;
        if (!isSaved) yield break;

        Log.Info($"Screenshot saved: {imagePath}");
        onShareCallBack?.Invoke();
    }

    private static bool TryOnDisk(Action change)
    {
        try
        {
            change();
            return true;
        }
        catch (Exception failure) when (failure is IOException or UnauthorizedAccessException)
        {
            Log.Warning($"No screenshot: {failure.Message}");
            return false;
        }
    }
}
