using System.Reflection;

namespace KeepTheLamp;

/// <summary>
/// The settings of the publisher, in the file "settings.json" beside the saves. What the file leaves out has the values below.
/// </summary>
[NoScripts]
public sealed class Settings
{
    private static Settings? current;

    /// <exception cref="FormatException">The file can't be read. Names the line and the field.</exception>
    public static Settings Current
    {
        get => current ?? (Current = Read(Path.Combine(App.DataFolder, "settings.json")));
        set
        {
            current = value;
            World.AtReset(() => current = null);
        }
    }

    /// <summary>The HTTPS address of the game server. Empty: the server on this machine answers.</summary>
    public string GameServer { get; set; } = "";

    /// <summary>A second address, which is used when <see cref="GameServer"/> can't be reached.</summary>
    public string GameProxy { get; set; } = "";

    /// <summary>The HTTPS address below which content updates lie; the version of the game is put behind it.</summary>
    public string ContentServer { get; set; } = "";

    /// <summary>The public key, in PEM form, with which the lists of content updates are checked. Without one nothing is updated.</summary>
    public string ContentKey { get; set; } = "";

    /// <summary>The password with which saved games are encrypted. After a change, older saves can't be opened.</summary>
    public string SavePassword { get; set; } = "lamp-lit-until-dawn-7";

    /// <summary>The page of another game that the shop may point to.</summary>
    public string OtherGamePage { get; set; } = "";

    /// <summary>The page that says how to sign in to Game Center.</summary>
    public string GameCenterPage { get; set; } = "";

    /// <summary>The page on which players who have the game from this store can rate it.</summary>
    public string ZorvixStorePage { get; set; } = "";

    public string QumlStorePage { get; set; } = "";

    /// <summary>The display id of a tester, who may watch reward adverts without a pause. Empty: nobody.</summary>
    public string TesterId { get; set; } = "";

    /// <summary>Whether testers' commands work, in the game and on its server.</summary>
    public bool HasTesterCommands { get; set; }

    internal static Settings Read(string file)
    {
        if (!File.Exists(file)) return new Settings();

        var settings = Json.Read<Settings>(file, File.ReadAllText(file));
        foreach (var setting in typeof(Settings).GetProperties(BindingFlags.Instance | BindingFlags.Public))
        {
            if (setting.GetValue(settings) == null) throw new FormatException($"{file}: {setting.Name} is null; leave it out instead");
        }
        foreach (var address in (string[])[settings.GameServer, settings.GameProxy, settings.ContentServer])
        {
            if (address != "" && !address.StartsWith("https://", StringComparison.OrdinalIgnoreCase))
                throw new FormatException($"{file}: \"{address}\" doesn't begin with https://");
        }
        return settings;
    }
}
