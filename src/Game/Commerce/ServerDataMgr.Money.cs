using Pb;

namespace KeepTheLamp;

public sealed partial class ServerDataMgr
{
    // What money is paid for
    public const int InPlaceOfAnAdvert = 2;
    public const int FromAPresent = 3;
    public const int ForADefenceNight = 4;
    public const int ForTheWayHome = 5;

    public void OnRpgGetDiamondRequest() => Ask(
        GameConst.RpgGetDiamondRequest, new RpgGetDiamondRequest(), RpgGetDiamondResponse.Parser,
        answer => Current.Account.diamond = answer.Diamond, showLoading: false);

    /// <summary>Money that something in the survival game costs or brings.</summary>
    /// <param name="operType">What for: one of the constants above.</param>
    /// <param name="operID">Which one of them.</param>
    /// <param name="callBack">What is paid for. It waits for the server's yes, and for that of this request only.</param>
    /// <param name="failed">It was refused, or no answer came.</param>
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
