using System.Diagnostics;

namespace KeepTheLamp.Desktop.Tests;

/// <summary>A screen that nobody sees, for the tests that open the real window.</summary>
internal sealed class VirtualDisplay : IDisposable
{
    private readonly Process server;

    private VirtualDisplay()
    {
        // The server looks for a free number itself and says which it took.
        // Left to itself it would start anew whenever its last window closes, and turn away who comes just then.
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
