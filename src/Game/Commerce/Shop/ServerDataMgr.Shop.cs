using Pb;

namespace KeepTheLamp;

public sealed partial class ServerDataMgr
{
    public const int WithPrestige = 1;

    /// <summary>Buys goods of the shop's first page for prestige.</summary>
    public void OnRpgBuyPrestigeItem(string id, int num) => Ask(
        GameConst.RpgBuyPrestigeItem, new RpgBuyPrestigeItem { Oper = WithPrestige, Id = id, Num = (uint)num },
        RpgBuyPrestigeItemResponse.Parser,
        answer =>
        {
            var hero = HeroMgr.Instance.HeroDataInfo;
            VoManger.instance.giftPackVo.UpdateMoneyLessTime(MoneyType.Prestige, hero.prestigeCoin, (int)answer.Prestige);
            hero.prestigeCoin = (int)answer.Prestige;

            // What the server counts itself only comes into the bag with its list.
            PlayerVoHanlder.GainItemListShowUI(answer.Id, (int)answer.Count);
            VoManger.instance.Save();
            OnRpgGetPrestigeItem(isAddToBag: true);
        });
}
