using Pb;

namespace KeepTheLamp.LocalServer;

/// <summary>
/// Money that something in the survival game costs or brings. The game names the amounts; what it brings must be owed to
/// the player, and be what the tables say.
/// </summary>
internal sealed class MoneyChanges : Topic
{
    [Answers(GameConst.RpgMoneyChangeRequest)]
    private RpgMoneyChangeResponse Change(RpgMoneyChangeRequest request)
    {
        var changes = request.Info.ToLookup(
            one => one.AddType == GainOrLoss.Gained, one => new Money((MoneyKind)one.MoneyType, int.CreateSaturating(one.Value)));
        var purse = The<Purse>();
        purse.CheckCovers(changes[false]);
        if (changes[true].Any()) Settle(request.Oper, request.OperID, [.. changes[true]]);

        foreach (var (kind, price) in changes[false]) purse.Pay(kind, price);
        foreach (var (kind, amount) in changes[true]) purse.Add(kind, amount);
        return new RpgMoneyChangeResponse
        {
            Oper = request.Oper,
            OperID = request.OperID,
            Info =
            {
                request.Info.Select(one => new MoneyItemInfo { MoneyType = one.MoneyType, Value = (uint)purse[(MoneyKind)one.MoneyType] }),
            },
        };
    }

    private void Settle(int reason, int id, Money[] wanted)
    {
        switch (reason)
        {
            case ServerDataMgr.InPlaceOfAnAdvert: The<AirDrops>().Settle(id, wanted); break;
            case ServerDataMgr.FromAPresent: The<SurvivalGifts>().Settle(wanted); break;
            case ServerDataMgr.ForADefenceNight: The<DefenceNights>().Settle(id, wanted); break;
            default: throw new Refusal(ServerError.NothingToCollect);
        }
    }
}
