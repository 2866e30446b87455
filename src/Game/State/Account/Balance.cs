namespace KeepTheLamp;

/// <summary>What the player has of one kind of money. By the end of a frame in which it has changed, every screen shows the new amount.</summary>
public sealed class Balance
{
    public int Amount
    {
        get;
        set
        {
            if (value == field) return;

            field = value;
            Changes++;
            QuillBoxFacade.NOTIFY.LaterBroadcast(NotifyConfig.OUT_GAME_VO_CHANGE);
        }
    }

    /// <summary>Having paid 20 and won 20 is not the same as having done nothing.</summary>
    public int Changes { get; private set; }
}
