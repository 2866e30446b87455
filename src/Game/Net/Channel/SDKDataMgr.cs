namespace KeepTheLamp;

/// <summary>What the store said about the player when she logged in there.</summary>
public sealed class SDKDataMgr : Singleton<SDKDataMgr>
{
    /// <summary>The store that this build came from, as a row of the channel table.</summary>
    public int RealChannelId;
}
