using Pb;

namespace KeepTheLamp.LocalServer;

/// <summary>How many defence nights have been won, and how hard the player hits.</summary>
internal sealed class DefenceNights : Topic
{
    public uint won;
    public uint baseAttack;

    /// <summary>The night whose money hasn't been asked for yet.</summary>
    public uint owed;

    [Answers(GameConst.DefendPassRequest)]
    private DefendPassResponse Show(DefendPassRequest _) => new() { Pass = won };

    [Answers(GameConst.DefendWinRequest)]
    private DefendWinResponse Win(DefendWinRequest request)
    {
        var (night, last) = (request.Pass, DefendConfig.Instance.checkpoint.Length);
        var isOutOfTurn = night > won + 1 && !Settings.Current.HasTesterCommands;
        if (night < 1 || night > last || isOutOfTurn) throw new Refusal(ServerError.StageLocked);

        // The last one stays on the programme; of the others, a second report is about the same victory.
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
