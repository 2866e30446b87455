namespace KeepTheLamp;

/// <summary>The server's reasons to refuse a request. The number is the place of the text in <see cref="ErrorCodeConfig"/>.</summary>
public enum ServerError
{
    None,
    IdentityMissing, BadRequest, LoginAgain, Maintenance,
    NotOwned, NotEnough, MaterialMissing, AlreadyOwned, HighestLevel, HeroTooYoung, StillWorn, NoFreeSlot, SlotLocked,
    NotEnoughGold,

    /// <summary>After this error, the game also opens the shop.</summary>
    NotEnoughDiamonds,
    NotEnoughCoins,
    CollectedToday, NothingToCollect,
    NotEnoughEnergy, StageLocked, NeverWon, NoSweepTicket, NoMoreRevives,
    SoldOut, PriceChanged, NotForSale, DailyLimit, NotPaid, AlreadyDelivered,
    BadName, NameTaken, AlreadyNamed,
    HouseTooSmall, StillBroken, PlatformLocked, CannonDoesNotFit,
    SkillLevelSkipped, SkillLocked,
    NoPlane, CityStillDark, CityAlreadyLit,
    UnknownPlayer, TestersOnly, NotEnoughPrestige,
}

/// <summary>
/// A refusal in an answer that has a status in place of an error code. Only the server on this machine refuses that way: others write there
/// what they like, and mean yes.
/// </summary>
public static class RefusedStatus
{
    /// <summary>Above anything that another server would write.</summary>
    private const uint First = 1_000_000;

    public static uint For(ServerError reason) => First + (uint)reason;

    /// <returns><see cref="ServerError.None"/> if the status is no refusal.</returns>
    public static ServerError ReasonIn(uint status)
    {
        var reason = (ServerError)(status - First);
        return Enum.IsDefined(reason) ? reason : ServerError.None;
    }
}
