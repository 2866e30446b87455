using Pb;

namespace KeepTheLamp.LocalServer;

/// <summary>How many defence nights have been won, and how hard the player hits.</summary>
internal sealed class DefenceNights : Topic
{
    public uint won;
    public uint baseAttack;

    [Answers(GameConst.DefendPassRequest)]
    private DefendPassResponse Show(DefendPassRequest _) => new() { Pass = won };

    [Answers(GameConst.DefendWinRequest)]
    private DefendWinResponse Win(DefendWinRequest request)
    {
        if (request.Pass > won + 1) throw new Refusal(ServerError.StageLocked);

        won = Math.Max(won, request.Pass);
        return new DefendWinResponse { Pass = won };
    }

    [Answers(GameConst.UploadBaseAtkRequest)]
    private UploadBaseAtkResponse NoteAttack(UploadBaseAtkRequest request)
    {
        baseAttack = request.BaseAtk;
        return new UploadBaseAtkResponse { BaseAtk = baseAttack };
    }
}
