namespace KeepTheLamp;

public static partial class GeneralUtils
{
    public static T? GetRandomElementInArray<T>(T[]? arr) => GetRandomElementInList(arr);

    public static T? GetRandomElementInList<T>(IReadOnlyList<T>? list) =>
        list is { Count: > 0 } ? list[Dice.Range(0, list.Count)] : default;

    public static void ShuffleArray<T>(T[] arr) => ShuffleList(arr);

    /// <summary>No element keeps its place: each is swapped with one before it, never with itself.</summary>
    public static void ShuffleList<T>(IList<T> list)
    {
        for (var i = list.Count - 1; i > 0; i--)
        {
            var other = Dice.Range(0, i);
            (list[i], list[other]) = (list[other], list[i]);
        }
    }
}
