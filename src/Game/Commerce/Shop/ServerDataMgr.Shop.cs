using Pb;

namespace KeepTheLamp;

// What the game asks its server about buying in the shop of the survival game.
public sealed partial class ServerDataMgr
{
    public const int WithPrestige = 1, WithDiamonds = 2;

    /// <summary>Buys goods of the shop's first page.</summary>
    /// <param name="operType">One of the constants above.</param>
    public void OnRpgBuyPrestigeItem(int operType, string id, int num) => Ask(
        GameConst.RpgBuyPrestigeItem, new RpgBuyPrestigeItem { Oper = operType, Id = id, Num = (uint)num },
        RpgBuyPrestigeItemResponse.Parser, OnRpgBuyPrestigeItemResponse);

    private void OnRpgBuyPrestigeItemResponse(RpgBuyPrestigeItemResponse answer)
    {
        if (answer.Oper == WithPrestige) KeepTheRest(MoneyType.Prestige, Current.Hero.prestigeCoin, (int)answer.Prestige);
        if (answer.Oper == WithDiamonds) KeepTheRest(MoneyType.Diamonds, Current.Account.diamond, (int)answer.Cash);

        if (DropConfig.Instance.GetPrestigeInfoByID(answer.Id) is { } goods)
        {
            // A row with a price in money sells prestige. The server adds it, and also sends the new list of its items.
            if (goods.RMB != "") UIMgr.Instance.Open<GainItemsUI>().SetItemList(null, prestige: goods.count);
            else PlayerVoHanlder.GainItemListShowUI(goods.ID, (int)answer.Count);
        }
        VoManger.instance.Save();
        OnRpgGetPrestigeItem(isAddToBag: true);
    }

    private static void KeepTheRest(short moneyType, int before, int rest)
    {
        VoManger.instance.giftPackVo.UpdateMoneyLessTime(moneyType, before, rest);
        SetTotal(moneyType, rest);
    }
}
