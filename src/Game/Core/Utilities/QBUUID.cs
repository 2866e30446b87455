namespace KeepTheLamp;

/// <summary>Ids that nothing else has.</summary>
public sealed class QBUUID : Singleton<QBUUID>
{
    private long lastUId;

    public static QBUUID instance => Instance;

    public string GetGUID() => Guid.NewGuid().ToString();

    public string GetShortUID() => GetGUID();

    /// <summary>Each is greater than the one before.</summary>
    public long GetIntUID()
    {
        var milliseconds = (long)Math.Round((Clock.UtcNow - DateTime.UnixEpoch).TotalMilliseconds);
        return lastUId = Math.Max(milliseconds, lastUId + 1);
    }
}
