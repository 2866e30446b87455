namespace KeepTheLamp;

/// <summary>The amount that the player has of one kind of money. When it changes, all screens are told at the end of the frame.</summary>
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

    /// <summary>How often the amount has changed, to notice changes that cancel each other out.</summary>
    public int Changes { get; private set; }
}
