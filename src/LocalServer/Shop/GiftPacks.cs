using Pb;

namespace KeepTheLamp.LocalServer;

/// <summary>The gift packs, which are offered for a short time. The more a player seems ready to spend, the higher is the grade.</summary>
internal sealed class GiftPacks : Topic
{
    public uint grade = 1;
    public SortedSet<uint> usedUp = [];

    [Answers(GameConst.RpgGiftTriggerInfoRequest)]
    private RpgGiftTriggerInfoResponse Show(RpgGiftTriggerInfoRequest _) =>
        new() { RechargeGrade = grade, TriggerRecordList = { usedUp } };

    [Answers(GameConst.RpgGiftPackRequest)]
    private RpgGiftPackResponse Note(RpgGiftPackRequest request)
    {
        grade = request.RechargeGrade;
        usedUp.UnionWith(request.TriggerRecordList);
        return new RpgGiftPackResponse();
    }
}
