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
        int operType, int operID, IEnumerable<MoneyItemInfo> moneyItemInfos, Action? callBack = null, Action? failed = null)
    {
        var request = new RpgMoneyChangeRequest { Oper = operType, OperID = operID, Info = { moneyItemInfos } };
        var isEarned = request.Info.All(change => change.AddType == GainOrLoss.Gained);
        var isLate = false;
        Ask(GameConst.RpgMoneyChangeRequest, request, RpgMoneyChangeResponse.Parser, answer =>
        {
            callBack?.Invoke();
            if (!isLate) TakeOver(answer.Info, request.Info);
            // The server may only repeat the answer that got lost. Its totals are old then, so it is asked for the present ones.
            else OnMoneyChangeRequest(operType, operID, request.Info.Select(change => new MoneyItemInfo { MoneyType = change.MoneyType }));
        }, showLoading: false, _ => failed?.Invoke(), isEarned ? IfLost.AskUntilAnswered : IfLost.TellPlayer, unanswered: () =>
        {
            isLate = true;
            failed?.Invoke();
        });
    }

    public void PayDiamonds(int operType, int price, Action paid, Action? failed = null) =>
        OnMoneyChangeRequest(operType, 0, [new MoneyItemInfo { MoneyType = MoneyType.Diamonds, Value = (uint)price }], paid, failed);

    private static void TakeOver(IEnumerable<MoneyItemInfo> totals, IEnumerable<MoneyItemInfo> changes)
    {
        // A server also writes 0 for money that hasn't changed. Only a price can have taken the last of it.
        var paid = changes.Where(change => change.AddType != GainOrLoss.Gained && change.Value > 0).Select(change => change.MoneyType);
        foreach (var total in totals.Where(total => total.Value > 0 || paid.Contains(total.MoneyType)))
            SetTotal(total.MoneyType, (int)total.Value);
    }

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
