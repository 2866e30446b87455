using Pb;

namespace KeepTheLamp;

// What the game asks its server about diamonds and other money.
public sealed partial class ServerDataMgr
{
    // The reasons for which money changes
    public const int InPlaceOfAnAdvert = 2;
    public const int FromAPresent = 3;
    public const int ForADefenceNight = 4;
    public const int ForTheWayHome = 5;

    public void OnRpgGetDiamondRequest() => Ask(
        GameConst.RpgGetDiamondRequest, new RpgGetDiamondRequest(), RpgGetDiamondResponse.Parser,
        answer => Current.Account.diamond = answer.Diamond, showLoading: false);

    /// <summary>Asks the server to take or give money in the survival game.</summary>
    /// <param name="operType">The reason: one of the constants above.</param>
    /// <param name="operID">Which one of its kind, such as the number of an offer.</param>
    /// <param name="callBack">Called when the server has agreed to this request. It gives the player what was paid for.</param>
    /// <param name="failed">Called when the server has refused or hasn't answered.</param>
    public void OnMoneyChangeRequest(
        int operType, int operID, IEnumerable<MoneyItemInfo> moneyItemInfos, Action? callBack = null, Action? failed = null) => Ask(
        GameConst.RpgMoneyChangeRequest, new RpgMoneyChangeRequest { Oper = operType, OperID = operID, Info = { moneyItemInfos } },
        RpgMoneyChangeResponse.Parser, answer =>
        {
            callBack?.Invoke();
            foreach (var total in answer.Info) SetTotal(total.MoneyType, (int)total.Value);
        }, showLoading: false, refused: _ => failed?.Invoke(), unanswered: failed);

    public void PayDiamonds(int operType, int price, Action paid, Action? failed = null) =>
        OnMoneyChangeRequest(operType, 0, [new MoneyItemInfo { MoneyType = MoneyType.Diamonds, Value = (uint)price }], paid, failed);

    private static void SetTotal(int moneyType, int total)
    {
        switch (moneyType)
        {
            case MoneyType.Diamonds: Current.Account.diamond = total; break;
            case MoneyType.Coins: Current.Account.coins = total; break;
            case MoneyType.Prestige: Current.Hero.prestigeCoin = total; break;
        }
    }
}
