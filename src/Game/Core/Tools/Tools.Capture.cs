namespace KeepTheLamp;

// A picture of the screen, for sharing.
public sealed partial class Tools
{
    /// <summary>False while a picture is being taken.</summary>
    public bool shareImgFinish { get; private set; } = true;

    /// <summary>The path of the last picture.</summary>
    public static string imagePath => ScreenshotFile.Place;

    /// <summary>Takes a picture of the screen and saves it. While another one is being taken, this does nothing.</summary>
    /// <param name="shareCallBack">Called when the file is written, but not if that fails.</param>
    public void ShareImage(Action? shareCallBack)
    {
        if (!shareImgFinish) return;

        shareImgFinish = false;
        StartRoutine(CaptureScreen(shareCallBack));
    }

    private IEnumerator<Wait> CaptureScreen(Action? onShareCallBack)
    {
        ScreenshotFile.Delete();
        yield return Wait.EndOfFrame;

        var png = Screen.Capture();
        yield return Wait.NextFrame;

        var isSaved = ScreenshotFile.TryWrite(png);
        shareImgFinish = true;
        if (!isSaved) yield break;

        Log.Info($"Screenshot saved: {imagePath}");
        onShareCallBack?.Invoke();
    }
}
