using Pb;

namespace KeepTheLamp.LocalServer;

/// <summary>One balance for both modes.</summary>
internal sealed class Purse : Topic
{
    /// <summary>The money of the survival game's neighbours: favours.</summary>
    public int prestige;

    /// <summary>The money of the stages.</summary>
    public int gold;

    // Diamonds and coins are also spent where nobody asks the server, so the save has the last word on them.
    internal int Diamonds { get => The<Account>().saved.diamonds; set => The<Account>().saved.diamonds = value; }

    internal int Coins { get => The<Account>().saved.coins; set => The<Account>().saved.coins = value; }

    [Answers(GameConst.RpgGetDiamondRequest)]
    private RpgGetDiamondResponse CountDiamonds(RpgGetDiamondRequest _) => new() { Diamond = Diamonds };
}
