using Pb;

namespace KeepTheLamp.LocalServer;

/// <summary>The defence nights: how many have been won, and the base attack that the game has reported.</summary>
internal sealed class DefenceNights : Topic
{
    public uint won;
    public uint baseAttack;

    /// <summary>The night that was won, but whose money the game hasn't asked for yet.</summary>
    public uint owed;

    [Answers(GameConst.DefendPassRequest)]
    private DefendPassResponse Show(DefendPassRequest _) => new() { Pass = won };

    [Answers(GameConst.DefendWinRequest)]
    private DefendWinResponse Win(DefendWinRequest request)
    {
        var (night, last) = (request.Pass, DefendConfig.Instance.checkpoint.Length);
        var isOutOfTurn = night > won + 1 && !Settings.Current.HasTesterCommands;
        if (night < 1 || night > last || isOutOfTurn) throw new Refusal(ServerError.StageLocked);

        // Only the last night can be won again and again. For any other, a second report means the same victory.
        if (night > won || night == last) owed = night;
        won = Math.Max(won, night);
        return new DefendWinResponse { Pass = won };
    }

    [Answers(GameConst.UploadBaseAtkRequest)]
    private UploadBaseAtkResponse NoteAttack(UploadBaseAtkRequest request)
    {
        baseAttack = request.BaseAtk;
        return new UploadBaseAtkResponse { BaseAtk = baseAttack };
    }

    internal void Settle(int night, Money[] wanted)
    {
        if (night < 1 || night != owed) throw new Refusal(ServerError.NothingToCollect);

        var reward = DefendConfig.Instance.GetDFCheckPointInfo(night)!.money;
        if (!reward.Select(row => new Money((MoneyKind)row.type, row.count)).SequenceEqual(wanted))
            throw new Refusal(ServerError.PriceChanged);

        owed = 0;
    }
}
