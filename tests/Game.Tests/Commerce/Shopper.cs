using KeepTheLamp.Tests.State.Saving;

namespace KeepTheLamp.Tests.Commerce;

/// <summary>What a player does in the shop and at the till.</summary>
public static class Shopper
{
    /// <summary>Long enough for a window to stand still and for the buy button to listen again.</summary>
    private const float Pause = 0.55f;

    /// <summary>Reports defence nights as won until the player has at least this much prestige.</summary>
    public static LoggedInGame WithPrestige(this LoggedInGame game, int amount)
    {
        for (var night = 1; Current.Hero.prestigeCoin < amount; night++)
        {
            Trades.WinNight(night);
            game.WaitForServer();
        }
        return game;
    }

    public static LoggedInGame OpenShop(this LoggedInGame game, ShopItemType page)
    {
        game.Hit(Key.G);
        return game.Hit(Key.Digit1 + (int)page);
    }

    public static LoggedInGame Choose(this LoggedInGame game, string id)
    {
        game.Tap("Viewport/Content/" + id);
        return game;
    }

    public static LoggedInGame Hit(this LoggedInGame game, params Key[] keys)
    {
        foreach (var key in keys)
        {
            game.Press(key);
            game.Settle();
        }
        return game;
    }

    public static LoggedInGame Settle(this LoggedInGame game)
    {
        game.WaitForServer().Step(Pause);
        return game.WaitForServer();
    }
}
