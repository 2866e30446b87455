using System.Diagnostics;
using System.Globalization;

namespace KeepTheLamp.Tests.State.Saving;

/// <summary>A process that reads the saved game, says what it found, and saves again and again.</summary>
internal sealed class SavingProcess
{
    /// <summary>So large that writing it takes long enough to be hit.</summary>
    private static readonly string ballast = new('x', 2 << 20);

    private readonly Process process;

    /// <param name="times">How often it saves. It doesn't wait for the last save before it ends.</param>
    public SavingProcess(string folder, int times = int.MaxValue) => process = Process.Start(new ProcessStartInfo("dotnet")
    {
        ArgumentList =
        {
            "exec", typeof(SavingProcess).Assembly.Location, nameof(SavingProcess), folder, times.ToString(CultureInfo.InvariantCulture),
        },
        RedirectStandardOutput = true,
    })!;

    /// <summary>The number that it found, then each that it has saved; none once it is dead.</summary>
    public int? Next() => process.StandardOutput.ReadLine() is { } line ? int.Parse(line, CultureInfo.InvariantCulture) : null;

    public void KillAfter(int milliseconds)
    {
        process.WaitForExit(milliseconds);
        process.Kill();
    }

    public static void Run(string folder, int times)
    {
        App.DataFolder = folder;
        GlobalConfig.PLAYER_ID = "somebody";
        VoManger.LoadOrInitNew();

        var account = Current.Account;
        Console.WriteLine(account.coins);
        account.unlockItemArray = [ballast];
        while (true)
        {
            account.coins++;
            VoManger.instance.Save();
            if (--times == 0) return;

            SaveFile.FinishWriting();
            Console.WriteLine(account.coins);
        }
    }
}
