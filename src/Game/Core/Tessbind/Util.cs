using System.Globalization;
using System.Security.Cryptography;
using System.Text;

namespace KeepTheLamp.Tessbind;

/// <summary>Small functions for hot-fix scripts and updates.</summary>
public static class Util
{
    /// <summary>Where an update of this version's content lies; ends in "/".</summary>
    [NoScripts]
    public static string DataPath => $"{App.DataFolder}/{AppConst.AppName.ToLowerInvariant()}/{App.Version}/";

    public static bool NetAvailable => App.Reachability != Reachability.None;

    public static bool IsWifi => App.Reachability == Reachability.LocalNetwork;

    public static string md5(string source) => md5(Encoding.UTF8.GetBytes(source));

    public static string md5(byte[] source) => Convert.ToHexStringLower(MD5.HashData(source));

    /// <summary>Where the content lies that came with the game; ends in "/".</summary>
    public static string AppContentPath() => ScriptFiles.Content;

    /// <inheritdoc cref="ScriptFiles.Read"/>
    public static string GetFileText(string path) => Encoding.UTF8.GetString(ScriptFiles.Read(path));

    /// <inheritdoc cref="ScriptFiles.Read"/>
    public static string md5file(string path)
    {
        try
        {
            return md5(ScriptFiles.Read(path));
        }
        catch (Exception fault) when (fault is IOException or UnauthorizedAccessException)
        {
            throw new IOException("md5file() fail, error:" + fault.Message, fault);
        }
    }

    /// <summary>The nearest whole number; halves go to the even one.</summary>
    public static int Int(object o) => Convert.ToInt32(o, CultureInfo.InvariantCulture);

    public static long Long(object o) => Convert.ToInt64(o, CultureInfo.InvariantCulture);

    /// <summary>With two decimals.</summary>
    public static float Float(object o) => MathF.Round(Convert.ToSingle(o, CultureInfo.InvariantCulture), 2);

    public static int Random(int min, int max) => Dice.Range(min, max);

    public static float Random(float min, float max) => Dice.Range(min, max);

    /// <summary>The part of a text after its last "_".</summary>
    public static string Uid(string uid) => uid[(uid.LastIndexOf('_') + 1)..];

    /// <summary>Milliseconds since the first moment of 1970.</summary>
    public static long GetTime() => (long)(Clock.UtcNow - DateTime.UnixEpoch).TotalMilliseconds;

    public static SceneObject? Child(SceneObject go, string subnode) => go.Find(subnode);

    /// <summary>Finds an object by name beside this one.</summary>
    public static SceneObject? Peer(SceneObject go, string subnode) => go.Parent?.Find(subnode);

    public static Component? Get(SceneObject? go, string subnode, Type type) => go != null ? go.Find(subnode)?.GetComponent(type) : null;

    /// <summary>Adds a component, and removes those of the same class.</summary>
    public static Component? Add(SceneObject? go, Type type)
    {
        if (go == null) return null;
        while (go.GetComponent(type) is { } old) old.Destroy();
        return go.AddComponent(type);
    }

    public static void ClearChild(SceneObject? go)
    {
        if (go == null) return;
        go.DestroyChildren();
    }

    public static void Log(string text) => Engine.Log.Info(text);

    public static void LogWarning(string text) => Engine.Log.Warning(text);

    public static void LogError(string text) => Engine.Log.Error(text);
}
