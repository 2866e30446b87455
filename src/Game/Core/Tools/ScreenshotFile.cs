namespace KeepTheLamp;

/// <summary>The one file that holds the last picture of the screen.</summary>
[NoScripts]
internal static class ScreenshotFile
{
    private const string Name = "lastss.png";

    public static string Place => Path.Combine(App.CacheFolder, Name);

    public static void Delete()
    {
        if (File.Exists(Place) && Try(() => File.Delete(Place))) Log.Info($"{Name} deleted first!");
    }

    public static bool TryWrite(byte[] png) => Try(() => SafeFile.Write(Place, png));

    private static bool Try(Action change)
    {
        try
        {
            change();
            return true;
        }
        catch (Exception failure) when (SafeFile.IsRefusal(failure))
        {
            Log.Warning($"No screenshot: {failure.Message}");
            return false;
        }
    }
}
