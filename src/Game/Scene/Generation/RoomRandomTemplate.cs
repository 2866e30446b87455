namespace KeepTheLamp;

/// <summary>The ways to divide a row of free tiles into rooms.</summary>
public static class RoomRandomTemplate
{
    public const int LongestRun = 9;

    /// <summary>For rows of one tile, two tiles and so on: the possible lists of room widths.</summary>
    private static readonly int[][][] template =
    [
        [[1]],
        [[1, 1], [2]],
        [[1, 1, 1], [1, 2]],
        [[1, 1, 1, 1], [1, 1, 2], [2, 2]],
        [[1, 1, 1, 2], [1, 2, 2], [1, 1, 3]],
        [[1, 1, 1, 1, 2], [1, 1, 2, 2], [2, 2, 2], [1, 1, 1, 3], [1, 2, 3]],
        [[1, 1, 1, 2, 2], [1, 2, 2, 2], [1, 1, 1, 1, 3], [1, 1, 2, 3], [2, 2, 3], [1, 3, 3]],
        [[1, 1, 1, 1, 2, 2], [1, 1, 2, 2, 2], [2, 2, 2, 2], [1, 1, 1, 2, 3], [1, 2, 2, 3], [2, 3, 3]],
        [[1, 1, 1, 2, 2, 2], [1, 2, 2, 2, 2], [1, 1, 1, 1, 2, 3], [1, 1, 2, 2, 3], [2, 2, 2, 3], [1, 1, 1, 3, 3], [1, 2, 3, 3], [3, 3, 3]],
    ];

    /// <summary>Chooses one of them at random: the widths of the rooms from left to right.</summary>
    public static int[] GetRoomGenTemplateByEmptySize(int emptySize)
    {
        if (emptySize is < 1 or > LongestRun)
        {
            Log.Error("Can't find random template with empty size : " + emptySize);
            return [];
        }
        // A copy is shuffled, so that a seed gives the same building whatever was built before.
        int[] widths = [.. GeneralUtils.GetRandomElementInArray(template[emptySize - 1])!];
        GeneralUtils.ShuffleArray(widths);
        return widths;
    }
}
