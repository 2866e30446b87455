using System.Diagnostics;

namespace KeepTheLamp.Desktop.Tests;

/// <summary>An invisible screen for tests that open the real window.</summary>
internal sealed class VirtualDisplay : IDisposable
{
    private readonly Process server;

    private VirtualDisplay()
    {
        // The display server chooses a free number itself, and prints it.
        // With -noreset, since it would else restart whenever its last window closes, and refuse windows meanwhile.
        server = Process.Start(new ProcessStartInfo("Xvfb", "-displayfd 1 -screen 0 1600x900x24 -nolisten tcp -noreset")
        {
            RedirectStandardOutput = true,
            RedirectStandardError = true,
        })!;
        Name = ":" + server.StandardOutput.ReadLine();
    }

    public string Name { get; }

    public static VirtualDisplay Open()
    {
        if (!OperatingSystem.IsLinux()) Assert.Ignore("The window is tested on Linux, where a test can have a display of its own.");
        foreach (var tool in new[] { "Xvfb", "xdotool" })
        {
            if (!Environment.GetEnvironmentVariable("PATH")!.Split(':').Any(folder => File.Exists(Path.Combine(folder, tool))))
                Assert.Fail($"{tool} is missing. ./test installs it; on Debian it is in the package {tool.ToLowerInvariant()}.");
        }
        return new VirtualDisplay();
    }

    public void Dispose()
    {
        server.Kill();
        server.WaitForExit();
        server.Dispose();
    }
}
