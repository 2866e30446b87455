/*
 * Keeps the settings as text in one dictionary, which the first access fills from a JSON file in
 * App.DataFolder. Set and Remove change only memory; Save writes the whole dictionary, and Reload
 * drops what wasn't saved. Load falls back on the previous file, then on an empty dictionary.
 */
using System.Globalization;
using System.Text.Json;

namespace KeepTheLamp.Engine;

/// <summary>Small settings by name that belong to this device, not to a player's account.</summary>
[NoScripts]
public static class Preferences
{
    private static Dictionary<string, string>? values;

    private static string File => Path.Combine(App.DataFolder, "preferences.json");

    private static Dictionary<string, string> Values => values ??= Load();

    /// <summary>True when the file was missing or couldn't be read at this start. The last changes may be gone then.</summary>
    public static bool WereDamaged
    {
        get
        {
            // Load sets the flag, so it has to run first. Load itself must not read this property:
            // values is still null then, and the two would call each other without end.
            values ??= Load();
            return field;
        }
        private set;
    }

    public static bool Has(string key) => Values.ContainsKey(key);

    public static string GetString(string key, string otherwise = "") => Values.GetValueOrDefault(key, otherwise);

    public static int GetInt(string key, int otherwise = 0) =>
        Values.TryGetValue(key, out var text) && int.TryParse(text, CultureInfo.InvariantCulture, out var number) ? number : otherwise;

    public static float GetFloat(string key, float otherwise = 0) =>
        Values.TryGetValue(key, out var text) && float.TryParse(text, CultureInfo.InvariantCulture, out var number) ? number : otherwise;

    public static void Set(string key, string value) => Values[key] = value;

    public static void Set(string key, int value) => Values[key] = value.ToString(CultureInfo.InvariantCulture);

    /// <summary>
    /// Written and read in the invariant culture. A comma culture would store 2.5 as "2,5", which
    /// GetFloat would read as 25.
    /// </summary>
    public static void Set(string key, float value) => Values[key] = value.ToString(CultureInfo.InvariantCulture);

    public static void Remove(string key) => Values.Remove(key);

    /// <summary>Writes the file. If that fails, the settings still hold until the program ends.</summary>
    public static void Save()
    {
        try
        {
            SafeFile.Write(File, JsonSerializer.Serialize(Values), keepPrevious: true);
        }
        catch (Exception fault) when (SafeFile.IsRefusal(fault))
        {
            Log.Warning("The preferences couldn't be saved: " + fault.Message);
        }
    }

    /// <summary>Reads the file anew, as after a restart.</summary>
    public static void Reload() => values = null;

    private static Dictionary<string, string> Load()
    {
        var previous = SafeFile.Previous(File);
        // Asked before reading, because SafeFile.Read moves an unreadable file away. With neither
        // file there, as at a first start, nothing counts as damaged.
        var hadAny = Path.Exists(File) || Path.Exists(previous);
        var last = Read(File);
        WereDamaged = hadAny && last == null;
        return last ?? Read(previous) ?? [];
    }

    private static Dictionary<string, string>? Read(string file)
    {
        try
        {
            return SafeFile.Read(file, Parse);
        }
        catch (Exception fault) when (SafeFile.IsRefusal(fault))
        {
            Log.Warning("The preferences couldn't be read: " + fault.Message);
            return null;
        }
    }

    private static Dictionary<string, string> Parse(string text)
    {
        try
        {
            // Entries with a null value are dropped, so {"a":null,"b":"1"} keeps only b.
            return JsonSerializer.Deserialize<Dictionary<string, string>>(text)?.Where(entry => entry.Value != null).ToDictionary() ?? [];
        }
        catch (JsonException fault)
        {
            // SafeFile.Read sets a file aside only on a FormatException; a JsonException would
            // pass through to whoever asked for a setting.
            throw new FormatException("The preferences can't be read", fault);
        }
    }
}
