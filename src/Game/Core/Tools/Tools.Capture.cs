namespace KeepTheLamp;

// A picture of the screen, for sharing.
public sealed partial class Tools
{
    /// <summary>False while a picture is being taken.</summary>
    public bool shareImgFinish { get; private set; } = true;

    /// <summary>Where the last picture lies.</summary>
    public static string imagePath => ScreenshotFile.Place;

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
