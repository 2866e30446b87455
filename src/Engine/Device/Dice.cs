namespace KeepTheLamp.Engine;

/// <summary>All random numbers of the game come from here, so that the same seed repeats a whole run.</summary>
public static class Dice
{
    private static Random random = new(Environment.TickCount);

    public static void Seed(int seed) => random = new Random(seed);

    /// <summary>A whole number from <paramref name="from"/> up to, but not including, <paramref name="below"/>.</summary>
    public static int Range(int from, int below) => below <= from ? from : random.Next(from, below);

    /// <summary>A number between <paramref name="from"/> and <paramref name="to"/>, both included.</summary>
    public static float Range(float from, float to) => from + (to - from) * (float)(random.Next(0x1000001) / (double)0x1000000);
}
