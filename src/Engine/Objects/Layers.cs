namespace KeepTheLamp.Engine;

/// <summary>Up to 32 named groups of objects. A camera shows some of them, and colliders meet only some of them.</summary>
public static class Layers
{
    private static readonly List<string> names = ["Default"];

    public static int Number(string name)
    {
        var number = names.IndexOf(name);
        if (number >= 0) return number;
        if (names.Count == 32) throw new InvalidOperationException($"No room for a 33rd layer, \"{name}\".");

        names.Add(name);
        return names.Count - 1;
    }

    public static string Name(int number) => names[number];

    public static int Mask(params ReadOnlySpan<string> layers)
    {
        var mask = 0;
        foreach (var layer in layers) mask |= 1 << Number(layer);
        return mask;
    }
}
