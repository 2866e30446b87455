namespace KeepTheLamp;

/// <summary>The ids of the survival game's items that have special rules. Those of money are in <see cref="GlobalConfig"/>.</summary>
public static class ItemIds
{
    public const string PistolRounds = "Item1013";
    public const string Rocket = "Item1014";
    public const string RifleRounds = "Item1016";
    public const string LongRounds = "Item1017";
    public const string Shells = "Item1018";

    public const string TradeFairBag = "Item2023";
    public const string OtherTradeFairBag = "Item2024";

    public const string Grenade = "Item3004";
    public const string BossFlare = "Item3010";

    public const string FryingPan = "Item4006";
    public const string RedGirlsPistol = "Item4011";
    public const string StreetLamp = "Item4111";
    public const string NoonBell = "Item4112";

    // The two halves of the power suit
    public const string LighthouseTop = "GD001";
    public const string LighthouseBottom = "GD002";

    public static IReadOnlyList<string> AutomaticGuns { get; } = ["Item4012", "Item4019", "Item4110"];

    /// <summary>The special items, of which each piece has a number on the server.</summary>
    public static IReadOnlyList<string> Special { get; } = [StreetLamp, NoonBell, LighthouseTop, LighthouseBottom];
}
