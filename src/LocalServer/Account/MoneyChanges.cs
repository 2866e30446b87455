using Pb;

namespace KeepTheLamp.LocalServer;

/// <summary>
/// Money that something in the survival game costs or brings. The game names the amounts; what it brings must be owed to
/// the player, and be what the tables say.
/// </summary>
internal sealed class MoneyChanges : Topic
{
    private const int AirDrop = 2;
    private const int Activity = 3;
    private const int DefenceNight = 4;
    private const int Gain = 1;

    [Answers(GameConst.RpgMoneyChangeRequest)]
    private RpgMoneyChangeResponse Change(RpgMoneyChangeRequest request)
    {
        var changes = request.Info.ToLookup(
            one => one.AddType == Gain, one => new Money((MoneyKind)one.MoneyType, int.CreateSaturating(one.Value)));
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
            case AirDrop: The<AirDrops>().Settle(id, wanted); break;
            case Activity: The<SurvivalGifts>().Settle(wanted); break;
            case DefenceNight: The<DefenceNights>().Settle(id, wanted); break;
            default: throw new Refusal(ServerError.NothingToCollect);
        }
    }
}
