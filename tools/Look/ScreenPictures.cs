/*
 * Runs the checks of the chosen screen states and saves what they show. The public Draw picks the
 * states by name, tells which gaps ScreenState finds, and calls the private Draw once for each
 * language. That one writes a picture per state, then gathers them into contact sheets, where a
 * state with any fault has a red name.
 */
using KeepTheLamp.Tests.ScreenCheck;

namespace KeepTheLamp.Look;

/// <summary>Every screen, dialog and scene in its states, in both languages, and what is wrong with them.</summary>
internal static class ScreenPictures
{
    /// <param name="words">The folder to fill, then perhaps parts of the names to draw.</param>
    public static void Draw(string[] words)
    {
        if (Options.Read(words) is not { } options)
        {
            Faults.Tell("Name a folder, and perhaps screens, size=1920x1080, language=en");
            return;
        }
        // Each state tells what it logs, under its own name.
        Log.Received.Remove(Faults.Hear);

        var folder = Directory.CreateDirectory(options.What).FullName;
        var wanted = options.Words[1..];
        var states = ScreenState.All.Where(state => IsWanted(state.Name)).ToList();
        if (states.Count == 0) Faults.Tell("No state has such a name.");
        foreach (var gap in ScreenState.FindGaps().Where(IsWanted)) Faults.Tell(gap);
        foreach (var language in options.Languages) Draw(states, language, folder, options);
        Console.WriteLine($"{states.Count} states are drawn in {folder}");

        // Without parts of names every state is wanted; otherwise one matching part is enough, in
        // any case.
        bool IsWanted(string name) => wanted.Length == 0 || wanted.Any(part => name.Contains(part, StringComparison.OrdinalIgnoreCase));
    }

    private static void Draw(List<ScreenState> states, string language, string folder, Options options)
    {
        // Stands in each file name, so that the languages don't overwrite each other's pictures in
        // the shared folder.
        var mark = language[..2].ToLowerInvariant();
        var pictures = new List<ContactSheet.Entry>();
        foreach (var state in states)
        {
            byte[]? png = null;
            // Filled inside the callback, while the list of faults exists only once Check has
            // returned; the two are joined after that.
            List<string> pale = [];
            var faults = state.Check(language, options.Width, options.Height, () =>
            {
                png = Screen.Capture();
                pale.AddRange(ContrastCheck.FindFaults(png));
            });
            faults.AddRange(pale);
            foreach (var fault in faults) Faults.Tell($"{state.Name} ({mark}): {fault}");
            // Check never got as far as the capture: the faults are told, but the state has no
            // file and no place on a sheet.
            if (png == null) continue;

            File.WriteAllBytes(Path.Combine(folder, $"{state.Name}.{mark}.png"), png);
            pictures.Add(new ContactSheet.Entry(state.Name, png, faults.Count > 0));
        }
        foreach (var (page, entries) in pictures.Chunk(ContactSheet.Places).Index())
            File.WriteAllBytes(Path.Combine(folder, $"sheet-{page + 1:00}.{mark}.png"), ContactSheet.Draw(entries));
    }
}
