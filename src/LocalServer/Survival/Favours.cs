/*
 * Reports the stored items together with today's purchases, and clears the purchases when the
 * day's stamp has changed.
 */
using Pb;

namespace KeepTheLamp.LocalServer;

/// <summary>What favours have bought: the items that build houses and cannons.</summary>
internal sealed class Favours : Topic
{
    public Dictionary<string, int> items = [];
    public Dictionary<string, int> boughtToday = [];
    public int day;

    [Answers(GameConst.RpgGetPrestigeItem)]
    private RpgGetPrestigeItemResponse Show(RpgGetPrestigeItem _)
    {
        if (day != Today.Stamp) boughtToday.Clear();
        day = Today.Stamp;

        // An id may be in just one of the two tables. Info fills in 0 for the other, so the union
        // loses none.
        var known = items.Keys.Union(boughtToday.Keys);
        return new RpgGetPrestigeItemResponse { Prestige = The<Purse>().prestige, Info = { known.Select(Info) } };
    }

    private PrestigeItemInfo Info(string id) => new()
    {
        Id = id,
        Count = (uint)items.GetValueOrDefault(id),
        Buytimes = (uint)boughtToday.GetValueOrDefault(id),
    };
}
