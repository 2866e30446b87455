namespace KeepTheLamp;

// In the game, the guide waits only for talks.
public sealed partial class GuideMgr
{
    /// <summary>Hides the guide until the next talk is over.</summary>
    public void PutCurGuideWait() => OnTalkUIShow(true);
}
