using System.Globalization;

namespace KeepTheLamp.Desktop;

/// <summary>The options of the command line, for developers.</summary>
internal sealed class Options
{
    private const string Usage = "KeepTheLamp [--data FOLDER] [--picture FILE.png [--after SECONDS]]";

    /// <summary>The folder for saves, settings and the log, in place of the player's own one.</summary>
    public string? DataFolder { get; private set; }

    /// <summary>The file for a picture of the window. The game ends after it is taken.</summary>
    public string? Picture { get; private set; }

    public double PictureAfter { get; private set; } = 1;

    /// <returns>Null when an option is wrong. The console says which.</returns>
    public static Options? Read(string[] args)
    {
        var options = new Options();
        for (var i = 0; i < args.Length; i += 2)
        {
            if (i + 1 < args.Length && options.Take(args[i], args[i + 1])) continue;

            Console.Error.WriteLine($"\"{args[i]}\" is not understood. {Usage}");
            return null;
        }
        return options;
    }

    private bool Take(string name, string value)
    {
        switch (name)
        {
            case "--data": DataFolder = Path.GetFullPath(value); return true;
            case "--picture": Picture = value; return true;
            case "--after" when double.TryParse(value, CultureInfo.InvariantCulture, out var seconds): PictureAfter = seconds; return true;
            default: return false;
        }
    }
}
