using System.Reflection;

namespace KeepTheLamp;

/// <summary>
/// What whoever hands out the game may set for it, in "settings.json" beside the saves. What the file leaves out is as here.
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

    /// <summary>The HTTPS address that every command is posted to. Empty: the world on this machine answers.</summary>
    public string GameServer { get; set; } = "";

    /// <summary>Takes the place of <see cref="GameServer"/> when that can't be reached.</summary>
    public string GameProxy { get; set; } = "";

    /// <summary>The HTTPS address below which content updates lie; the version of the game is put behind it.</summary>
    public string ContentServer { get; set; } = "";

    /// <summary>The public key, in PEM form, that lists of content updates must be signed for. Without one nothing is updated.</summary>
    public string ContentKey { get; set; } = "";

    /// <summary>Enciphers saved games. Whoever changes it can't open the games that were saved before.</summary>
    public string SavePassword { get; set; } = "lamp-lit-until-dawn-7";

    /// <summary>The page of another game that the shop may point to.</summary>
    public string OtherGamePage { get; set; } = "";

    /// <summary>The page that says how to sign in to Game Center.</summary>
    public string GameCenterPage { get; set; } = "";

    /// <summary>Where the players of these channels rate the game.</summary>
    public string ZorvixStorePage { get; set; } = "";

    public string QumlStorePage { get; set; } = "";

    /// <summary>The display id of a tester, who may watch reward adverts without a pause. Empty: nobody.</summary>
    public string TesterId { get; set; } = "";

    /// <summary>Opens the tester commands in the game and on its server.</summary>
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
