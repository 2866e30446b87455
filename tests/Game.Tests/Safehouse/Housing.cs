using KeepTheLamp.LocalServer;

namespace KeepTheLamp.Tests;

/// <summary>Gives a player a larger house, or the materials for one. The server knows of it too.</summary>
public static class Housing
{

    /// <param name="workshops">The level of the workshops. Without it they have the highest level that the house allows.</param>
    public static LoggedInGame LivingAtLevel(this LoggedInGame game, int level, int? workshops = null)
    {
        var parts = game.Server.The<House>().parts;
        for (var code = 1; code < PrestigeItemMgr.HouseCode; code++)
            parts[code] = new HousePart { level = workshops ?? DefendConfig.Instance.GetSafeZoneInfo(level)!.house };
        parts[PrestigeItemMgr.HouseCode].level = level;
        ServerDataMgr.Instance.OnRpgWarItemRequest();
        return game.WaitForServer();
    }

    /// <summary>Gives the player everything that a price asks for, as many times as named.</summary>
    public static LoggedInGame AbleToPay(this LoggedInGame game, IEnumerable<IdCount> price, int times = 1)
    {
        foreach (var cost in price)
        {
            if (MetaItemConfig.instance.CheckIsPrestgeItem(cost.id)) game.Server.The<PrestigeItems>().Add(cost.id, cost.count * times);
            else game.Carrying(cost.id, cost.count * times);
        }
        ServerDataMgr.Instance.OnRpgGetPrestigeItem(isAddToBag: true);
        return game.WaitForServer();
    }
}
