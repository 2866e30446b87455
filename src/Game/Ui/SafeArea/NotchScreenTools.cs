using System.Globalization;

namespace KeepTheLamp;

/// <summary>The strip of the screen that a camera takes away. Only the program around the game knows it.</summary>
public static class NotchScreenTools
{
    // Behind the word that says whether there is one: left, top, right and bottom.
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

    /// <summary>A host that fails must not keep the screens from being built.</summary>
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
