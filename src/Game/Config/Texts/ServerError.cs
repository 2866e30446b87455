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
