using System.Reflection;

namespace KeepTheLamp.Engine;

public enum SystemLanguage { Other, Chinese, ChineseSimplified, ChineseTraditional }

/// <summary>Where the upper edge of the device is: a camera may lie there.</summary>
public enum ScreenOrientation { LandscapeLeft, LandscapeRight, Portrait, PortraitUpsideDown }

public enum Reachability { None, LocalNetwork, Other }

/// <summary>What the game knows about its program and the device. The window sets what differs from these defaults.</summary>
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

    /// <summary>For files that can be made again. The folder may not exist yet.</summary>
    public static string CacheFolder => Path.Combine(DataFolder, "cache");

    /// <summary>A random name for this installation, which says nothing about the player.</summary>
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

    /// <summary>The name of the graphics card; empty when there is none.</summary>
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
        // First, since the game saves now and needs everything in working order.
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
