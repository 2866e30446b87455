namespace KeepTheLamp;

/// <summary>A tile of the world map.</summary>
public readonly struct QBIntVector2(int x, int y) : IEquatable<QBIntVector2>
{
    public readonly int x = x;
    public readonly int y = y;

    /// <summary>False for a value that was never set. Comparisons ignore it.</summary>
    public readonly bool isInit = true;

    public static bool operator ==(QBIntVector2 a, QBIntVector2 b) => a.Equals(b);

    public static bool operator !=(QBIntVector2 a, QBIntVector2 b) => !a.Equals(b);

    public bool Equals(QBIntVector2 other) => x == other.x && y == other.y;

    public override bool Equals(object? obj) => obj is QBIntVector2 other && Equals(other);

    public override int GetHashCode() => (x << 6) ^ y;

    public override string ToString() => $"{x},{y}";
}
