using System.Reflection;

namespace KeepTheLamp.Engine;

public enum SystemLanguage { Other, Chinese, ChineseSimplified, ChineseTraditional }

/// <summary>Where the upper edge of the device is: a camera may lie there.</summary>
public enum ScreenOrientation { LandscapeLeft, LandscapeRight, Portrait, PortraitUpsideDown }

public enum Reachability { None, LocalNetwork, Other }

/// <summary>The program among others on its device. Whoever opens the window sets what differs from these defaults.</summary>
[NoScripts]
public static class App
{
    /// <summary>True when the program is put away, false when it is back; true once more before it ends.</summary>
    public static readonly Signal<bool> Paused = new();

    public static readonly Signal Quitting = new();

    public static string Version { get; set; } =
        Assembly.GetEntryAssembly()?.GetName().Version?.ToString(3) ?? "0.0.0";

    /// <summary>Where the player's files lie.</summary>
    public static string DataFolder { get; set; } =
        Path.Combine(Environment.GetFolderPath(Environment.SpecialFolder.LocalApplicationData, Environment.SpecialFolderOption.Create),
            "KeepTheLamp");

    /// <summary>For files that nobody misses when they are gone. Whoever writes one makes the folder.</summary>
    public static string CacheFolder => Path.Combine(DataFolder, "cache");

    /// <summary>Tells this installation from all others, and nothing about whose it is.</summary>
    public static string InstallationId
    {
        get
        {
            if (Preferences.Has(nameof(InstallationId))) return Preferences.GetString(nameof(InstallationId));

            Preferences.Set(nameof(InstallationId), Guid.NewGuid().ToString("N"));
            Preferences.Save();
            return InstallationId;
        }
    }

    public static SystemLanguage Language { get; set; }

    public static Reachability Reachability { get; set; } = Reachability.Other;

    /// <summary>What draws the picture, as its maker calls it; empty where no graphics card does.</summary>
    public static string GraphicsDevice { get; set; } = "";

    /// <summary>In pixels.</summary>
    public static Vector2 ScreenSize { get; set; } = new(1280, 720);

    public static ScreenOrientation Orientation { get; set; }

    /// <summary>Set once the player or the game wants to leave; the window closes after this frame.</summary>
    public static bool IsQuitting { get; private set; }

    public static void Pause(bool isPaused) => Paused.Send(isPaused);

    public static void Quit()
    {
        if (IsQuitting) return;
        // First, so that whoever saves still finds everything in working order.
        Pause(true);
        IsQuitting = true;
        Quitting.Send();
    }

    internal static void Reset()
    {
        IsQuitting = false;
        Reachability = Reachability.Other;
        Browser.Opener = null;
    }
}
