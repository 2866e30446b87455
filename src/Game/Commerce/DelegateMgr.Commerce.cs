namespace KeepTheLamp;

// Signals for offers, adverts and presents.
public sealed partial class DelegateMgr
{
    /// <summary>Story mode: the offers and their presents have come from the server.</summary>
    public readonly Signal activityRefresh = new();

    /// <summary>An advert was watched, and the player has got its reward.</summary>
    public readonly Signal adAward = new();

    /// <summary>An air drop has been offered, has arrived or is over.</summary>
    public readonly Signal airdropRefresh = new();

    /// <summary>A gift pack has been offered or bought, or has run out.</summary>
    public readonly Signal onGiftPackUpdate = new();

    /// <summary>The same as <see cref="activityRefresh"/>, in the survival game.</summary>
    public readonly Signal activityRefreshOld = new();

    /// <summary>A red dot of the shop, the bag or the equipment has to be shown or hidden.</summary>
    public readonly Signal<RedTipType, bool> redTipRefresh = new();
}
