namespace KeepTheLamp.Tests.State.Saving;

/// <summary>Kills processes while they save. Each next one must find the last save whole.</summary>
public static class SaveKills
{
    public const int Games = 4;

    private const int LongestSave = 20;

    /// <returns>What went wrong.</returns>
    public static List<string> Run(int killsEach) =>
        [.. Enumerable.Range(0, Games).AsParallel().WithDegreeOfParallelism(Games).SelectMany(game => KillAgainAndAgain(game, killsEach))];

    private static List<string> KillAgainAndAgain(int game, int kills)
    {
        var folder = Directory.CreateTempSubdirectory().FullName;
        var random = new Random(game);
        var faults = new List<string>();
        var saved = 0;
        for (var kill = 0; kill < kills; kill++)
        {
            var process = new SavingProcess(folder);
            var found = process.Next();
            if (found == null || found < saved) faults.Add($"Start {kill} found {found}, but {saved} had been saved");

            // The first save of a process is slow. Where it falls, most kills would hit nothing.
            saved = process.Next() ?? saved;
            process.KillAfter(random.Next(LongestSave));
            while (process.Next() is { } last) saved = last;
        }
        if (Directory.GetFiles(folder, "*.unreadable", SearchOption.AllDirectories) is { Length: > 0 } broken)
            faults.Add("Not whole: " + broken[0]);
        Directory.Delete(folder, recursive: true);
        return faults;
    }
}
