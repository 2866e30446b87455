using System.Globalization;

namespace KeepTheLamp;

/// <summary>Finds out how much of the screen's edge the device's camera covers.</summary>
public static class NotchScreenTools
{
    // The answer is a word that says whether there is a notch, then its left, top, right and bottom.
    private const int Left = 1, Top = 2, Right = 3, Bottom = 4;

    private static readonly int[] sides = [Left, Right, Bottom, Top];
    private static int? known;

    /// <summary>In pixels.</summary>
    public static int GetNotchHight()
    {
        if (known is { } height) return height;
        if (AskHost() is not { Length: > 0 } answer) return 0;

        World.AtReset(() => known = null);
        known = FindNotchHight(answer.Split('#'));
        return known.Value;
    }

    /// <summary>Asks the program around the game. If that fails, the screens are shown as without a notch.</summary>
    private static string? AskHost()
    {
        try
        {
            return GameSDK.Host?.Call("NotchScreen") as string;
        }
        catch (Exception fault)
        {
            Log.Info($"GetAndroidSafeArea Exception:{fault.Message}");
            return null;
        }
    }

    private static int FindNotchHight(string[] answer)
    {
        if (answer.Length <= Bottom) return 0;
        foreach (var side in sides)
        {
            if (int.TryParse(answer[side], CultureInfo.InvariantCulture, out var pixels) && pixels > 0) return pixels;
        }
        return 0;
    }
}
