namespace KeepTheLamp.Engine;

/// <summary>Random numbers for sounds. They are fast enough for every sample, and the same seed always gives the same sound.</summary>
internal struct SoundNoise(uint seed)
{
    private uint state = seed * 2654435761u | 1u;

    /// <summary>From 0 to 1.</summary>
    public float Next()
    {
        state ^= state << 13;
        state ^= state >> 17;
        state ^= state << 5;
        return (state >> 8) * (1f / 0x1000000);
    }

    /// <summary>From -1 to 1.</summary>
    public float Swing() => Next() * 2f - 1f;
}
