namespace KeepTheLamp;

/// <summary>Gives unique ids.</summary>
public sealed class QBUUID : Singleton<QBUUID>
{
    private long lastId;

    public static QBUUID instance => Instance;

    public string GetGUID() => Guid.NewGuid().ToString();

    public string GetShortUID() => GetGUID();

    /// <summary>A new id, which is greater than all before.</summary>
    public long GetIntUID()
    {
        var milliseconds = (long)Math.Round((Clock.UtcNow - DateTime.UnixEpoch).TotalMilliseconds);
        return lastId = Math.Max(milliseconds, lastId + 1);
    }
}
