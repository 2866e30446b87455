namespace KeepTheLamp;

// Signals for answers of the server.
public sealed partial class DelegateMgr
{
    /// <summary>Money, or the story hero's values or gear, have changed or have come from the server.</summary>
    public readonly Signal LoginFinishListener = new();

    /// <summary>Story mode: the server has put something into the bag, or has taken it out.</summary>
    public readonly Signal updateBagItem = new();

    /// <summary>Story mode: a weapon or garment has been strengthened in the equipment room.</summary>
    public readonly Signal strengthSuccess = new();

    /// <summary>Story mode: a weapon or garment has got a star in the equipment room, and the bag has been updated.</summary>
    public readonly Signal starUpSuccess = new();

    /// <summary>Story mode: a weapon or garment has been taken apart.</summary>
    public readonly Signal resolveEquipSuccess = new();

    /// <summary>Story mode: the shop has other goods, parcels or limits for today.</summary>
    public readonly Signal shopDialogRefresh = new();

    /// <summary>Story mode: the shop's usual goods have come from the server.</summary>
    public readonly Signal shopRefresh = new();

    /// <summary>Story mode: the goods that change every day have come, or one of them is sold.</summary>
    public readonly Signal rdmShopRefresh = new();

    /// <summary>Story mode: a card was bought, has run out or has given its present.</summary>
    public readonly Signal activityDialogRefresh = new();

    /// <summary>An advert is ready to be shown, or no longer.</summary>
    public readonly Signal changeLoadAdState = new();

    /// <summary>A kind of weapon has been rebuilt.</summary>
    public readonly Signal onReformReturn = new();

    /// <summary>The same as <see cref="activityDialogRefresh"/>, in the survival game.</summary>
    public readonly Signal activityDialogRefreshOld = new();

    /// <summary>
    /// The server has told which cities are won and where the player is: at each login, and after the flight to the next one.
    /// </summary>
    public readonly Signal gotoNewRoundMap = new();

    /// <summary>The player has a new name.</summary>
    public readonly Signal onNameChange = new();

    /// <summary>Story mode: the server has paid for a fight that was won. The hero's level before and after.</summary>
    public readonly Signal<int, int> combatEndNotify = new();

    /// <summary>Story mode: a weapon or garment has been made from chips.</summary>
    public readonly Signal<Pb.RpgMixEquipResponse> mixUpSuccess = new();

    /// <summary>
    /// Story mode: a weapon or garment gets a star. Sent with its stars until now and the server's answer, before the bag is updated.
    /// </summary>
    public readonly Signal<int, Pb.RpgAddStarEquipResponse> starUpData = new();

    /// <summary>Story mode: a place was won again without a fight. Sent with the rewards.</summary>
    public readonly Signal<Pb.MoppingUpDungeonResponse> sweepSuccess = new();

    /// <summary>Story mode: parcels were opened. Sent with what was in them.</summary>
    public readonly Signal<Pb.RpgCardResponse> cardSuccess = new();

    /// <summary>Story mode: energy or gold was bought for diamonds.</summary>
    public readonly Signal<Pb.RpgBuyEnergyResponse> onBuyEnergyRefresh = new();

    /// <summary>Story mode: the hero was bought back into the fight. The value is always 0.</summary>
    public readonly Signal<int> dungeonRevive = new();
}
