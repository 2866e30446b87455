using static KeepTheLamp.Tests.Playthrough.Sight;

namespace KeepTheLamp.Tests.Playthrough;

/// <summary>Talks to people in buildings, and trades with them.</summary>
public static class Trading
{
    private const float SecondsOfClicking = 10;

    public static NPCObjectHolder? NearestTrader => Nearest(All<NPCObjectHolder>().Where(IsTrader));

    /// <summary>
    /// Buys one piece of the trader's cheapest item. Things that the hero doesn't wear are given for it, the cheapest first.
    /// </summary>
    /// <returns>Whether the trade was made.</returns>
    public static bool TradeWith(this Bot bot, NPCObjectHolder trader)
    {
        bot.Address(trader, Key.T);
        if (TopWindow?.GetComponent<TradeNPCDialog>() is not { } dialog) return false;

        var trade = dialog.Trade;
        var wanted = Cheapest(trade.npcBagItemList, item => !trade.IsCovered(TradeNPCDialogConfig.TYPE.NPC_BAG_ITEM, item));
        if (wanted != null) bot.Tap(Wearing.CellOf(wanted, dialog.npcBagListRoot)!);
        while (wanted != null && !trade.Bargain.IsDeal && Cheapest(trade.playerBagItemList, MayGo) is { } offer)
            bot.Tap(Wearing.CellOf(offer, dialog.playerBagListRoot)!);

        var isDeal = trade.Bargain.IsDeal;
        if (isDeal) bot.Buy(wanted!.metaID);
        bot.AnswerDialogs();
        return isDeal;

        bool MayGo(ItemVo item) => !item.isWear && item.metaID != wanted.metaID;
    }

    /// <summary>Talks to all people here, and swaps useless things for useful ones.</summary>
    public static void DoBusiness(this Bot bot)
    {
        foreach (var person in All<NPCObjectHolder>().Where(IsFriend))
        {
            if (IsTrader(person)) bot.StockUpAt(person);
            bot.TalkTo(person);
        }
    }

    public static void MeetEverybody(this Bot bot)
    {
        foreach (var person in All<NPCObjectHolder>().Where(IsFriend))
        {
            bot.TalkTo(person);
            if (IsTrader(person)) bot.TradeWith(person);
        }
    }

    public static void TalkTo(this Bot bot, NPCObjectHolder person)
    {
        bot.Address(person, Key.R);
        bot.AnswerDialogs();
    }

    /// <param name="key">The key of a button over the person's head.</param>
    public static void Address(this Bot bot, NPCObjectHolder person, Key key)
    {
        bot.Note($"goes up to {person.metaID}");
        var clicksUntil = double.PositiveInfinity;
        while (IsFriend(person) && !ShowsButtons(person))
        {
            // If a body in front of the person takes the clicks, the key is used.
            if (Time.RealNow > clicksUntil && Walking.IsAt(person) && TopWindow == null) bot.Press(Key.E);
            clicksUntil = Time.RealNow + SecondsOfClicking;
            bot.Use(person, until: () => !IsFriend(person) || ShowsButtons(person) || Time.RealNow > clicksUntil);
        }
        bot.Wait(0.3f);
        if (ShowsButtons(person)) bot.Press(key);
    }

    private static void StockUpAt(this Bot bot, NPCObjectHolder trader)
    {
        bot.Address(trader, Key.T);
        if (TopWindow?.GetComponent<TradeNPCDialog>() is not { } dialog) return;

        var trade = dialog.Trade;
        while (trade.npcBagItemList.Select(entry => entry.Source).Where(IsWanted).MaxBy(Needs.Of) is { } wanted)
        {
            bot.Tap(Wearing.CellOf(wanted, dialog.npcBagListRoot)!);
            while (!trade.Bargain.IsDeal && Cheapest(trade.playerBagItemList, item => MayPayFor(wanted, item)) is { } offer)
                bot.Tap(Wearing.CellOf(offer, dialog.playerBagListRoot)!);
            if (!trade.Bargain.IsDeal) break;
            bot.Buy(wanted.metaID);
        }
        bot.AnswerDialogs();

        bool IsWanted(ItemVo item) => !trade.IsCovered(TradeNPCDialogConfig.TYPE.NPC_BAG_ITEM, item) && !Needs.IsTooMuch(item)
            && (Needs.Of(item) >= Needs.ForTheRoad || Providing.Lacks(item.metaID))
            && item.meta!.tradeValue <= trade.npcMeta.ratio * trade.playerBagItemList.Sum(entry => MayPayFor(item, entry.Source) ? entry.Worth : 0);
    }

    private static bool MayPayFor(ItemVo wanted, ItemVo item) =>
        !item.isWear && item.metaID != wanted.metaID && Needs.Of(item) < Needs.ForHome;

    private static void Buy(this Bot bot, string item)
    {
        bot.Note($"trades for {item}");
        var owned = Survivor.GetOwnItemNumByMetaId(item);
        bot.Press(Key.Enter);
        if (Survivor.GetOwnItemNumByMetaId(item) <= owned) throw bot.Stuck($"He has paid for {item} and not got it");
    }

    private static bool IsFriend(NPCObjectHolder person) => person != null && !person.IsDead() && !person.IsHostile;

    private static bool IsTrader(NPCObjectHolder person) => IsFriend(person) && person.vo is NPCActorVo { tradeItemList.Count: > 0 };

    private static bool ShowsButtons(NPCObjectHolder person) =>
        IsFriend(person) && person.followNode.GetComponentBelow<NPCInteractiveBar>()!.root.IsActive;

    private static ItemVo? Cheapest(List<TradeItemData> goods, Func<ItemVo, bool> mayGo) =>
        goods.Select(entry => entry.Source).Where(mayGo).MinBy(TradeItemData.WorthOfOne);
}
