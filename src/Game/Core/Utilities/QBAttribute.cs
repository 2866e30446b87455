namespace KeepTheLamp;

/// <summary>Switches packed into one number, 0 to 31.</summary>
public static class QBAttribute
{
    public static bool HasAttribute<T>(T target, int index) where T : IBinaryInteger<T> => (target & Bit<T>(index)) != T.Zero;

    public static void SetAttribute<T>(ref T target, int index) where T : IBinaryInteger<T> => target |= Bit<T>(index);

    public static void RemoveAttribute<T>(ref T target, int index) where T : IBinaryInteger<T> => target &= ~Bit<T>(index);

    private static T Bit<T>(int index) where T : IBinaryInteger<T> => T.One << (index & 31);
}
