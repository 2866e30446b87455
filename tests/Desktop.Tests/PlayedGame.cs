using System.Diagnostics;
using System.Text.RegularExpressions;

namespace KeepTheLamp.Desktop.Tests;

/// <summary>The real program in a real window, with keys and mouse from outside.</summary>
internal sealed class PlayedGame : IDisposable
{
    private static readonly TimeSpan patience = TimeSpan.FromSeconds(60);

    private readonly VirtualDisplay display;
    private readonly string dataFolder;
    private readonly Process program;
    private readonly Task<string> complaints;
    private string? window;

    public PlayedGame(VirtualDisplay display, string dataFolder, string arguments = "", params (string Name, string Value)[] environment)
    {
        this.display = display;
        this.dataFolder = dataFolder;
        var game = Path.Combine(AppContext.BaseDirectory, "KeepTheLamp.dll");
        var start = new ProcessStartInfo("dotnet", $"\"{game}\" --data \"{dataFolder}\" {arguments}") { RedirectStandardError = true };
        start.Environment["DISPLAY"] = display.Name;
        start.Environment["SDL_VIDEO_DRIVER"] = "x11";
        start.Environment["SDL_AUDIO_DRIVER"] = "dummy";
        foreach (var (name, value) in environment) start.Environment[name] = value;
        program = Process.Start(start)!;
        complaints = program.StandardError.ReadToEndAsync();
    }

    /// <summary>Presses keys or uses the mouse, in the language of xdotool. "WINDOW" stands for the game's window.</summary>
    public string Do(string action)
    {
        // Actions on a window that is still being opened get lost.
        WaitUntilItHasBegun();
        window ??= Run($"search --sync --onlyvisible --pid {program.Id}").Split('\n')[0];
        return Run(action.Replace("WINDOW", window));
    }

    public void WaitUntilItHasBegun() => WaitUntilItLogs(Desktop.Run.TitleIsThere);

    /// <summary>
    /// Hides the window and waits until the game has noticed. All earlier actions have arrived by then, since they come in order.
    /// </summary>
    public void PutAway()
    {
        Do("windowunmap --sync WINDOW");
        WaitUntilItLogs("put away");
    }

    public void WaitUntilItLogs(string words) =>
        Assert.That(SpinWait.SpinUntil(() => ReadLog().Contains(words), patience), $"{words}\n{ReadLog()}");

    /// <summary>The word after these words, in the last line of the log that has them.</summary>
    public string LastLogged(string words) => Regex.Matches(ReadLog(), words + @"(\w*)\r?\n").LastOrDefault()?.Groups[1].Value ?? "";

    /// <summary>Repeats a step until a condition holds. On a slow machine it only takes more tries.</summary>
    public void Repeat(Action step, Func<bool> until)
    {
        for (var watch = Stopwatch.StartNew(); !until(); step())
        {
            if (program.HasExited || watch.Elapsed > 4 * patience) Assert.Fail("The game doesn't get on:\n" + ReadLog());
        }
    }

    /// <returns>The program's output on the console.</returns>
    public string WaitForItsEnd(int exitCode = 0)
    {
        Assert.That(program.WaitForExit(patience), "the game ends");
        Assert.That(program.ExitCode, Is.EqualTo(exitCode), complaints.Result);
        return complaints.Result;
    }

    /// <summary>Asks the program to end, as the system does when it shuts down.</summary>
    public void Close() => Process.Start("sh", ["-c", $"kill -TERM {program.Id}"]).WaitForExit();

    public void Dispose()
    {
        if (!program.HasExited) program.Kill(entireProcessTree: true);
        program.WaitForExit();
        program.Dispose();

        // Errors in the program's log fail the test too.
        foreach (Match fault in Regex.Matches(ReadLog(), "Z (?:Error|Exception|Assertion|Crash): (.*)")) Log.Error(fault.Groups[1].Value);
    }

    private string ReadLog()
    {
        var log = Path.Combine(dataFolder, "log.txt");
        if (!File.Exists(log)) return "";
        using var file = new FileStream(log, FileMode.Open, FileAccess.Read, FileShare.ReadWrite);
        return new StreamReader(file).ReadToEnd();
    }

    private string Run(string action)
    {
        var start = new ProcessStartInfo("xdotool", action) { RedirectStandardOutput = true };
        start.Environment["DISPLAY"] = display.Name;
        using var tool = Process.Start(start)!;
        var answer = tool.StandardOutput.ReadToEnd();
        Assert.That(tool.WaitForExit(patience), action);
        return answer;
    }
}
