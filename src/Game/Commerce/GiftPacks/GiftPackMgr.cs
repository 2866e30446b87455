using System.Globalization;
using Pb;

namespace KeepTheLamp;

/// <summary>Offers gift packs for a limited time after certain events of the survival game, at most three at once.</summary>
public sealed partial class GiftPackMgr : Singleton<GiftPackMgr>
{
    private const float SecondsBetweenUpdates = 15;

    /// <summary>The triggers whose packs were offered before, as the server knows them.</summary>
    private readonly HashSet<int> offeredBefore = [];

    private int playerGrade = 1;
    private float sinceLastUpdate;

    /// <summary>Whether the server has said which packs were offered before. Until then nothing is offered.</summary>
    public bool initFinish { get; private set; }

    private static GiftPackVo giftPackVo => VoManger.instance.giftPackVo;

    public void Update()
    {
        sinceLastUpdate += Time.Delta;
        if (sinceLastUpdate <= SecondsBetweenUpdates) return;

        UpdateGiftPack(needSave: false);
        sinceLastUpdate = 0;
    }

    public void TriggerGiftPackCheck(GiftPackTriggerInfo.TriggerType type) => TriggerGiftPackCheck(type, "");

    public void TriggerGiftPackCheck(GiftPackTriggerInfo.TriggerType type, int param) =>
        TriggerGiftPackCheck(type, param.ToString(CultureInfo.InvariantCulture));

    public void TriggerGiftPackCheck(GiftPackTriggerInfo.TriggerType type, string param)
    {
        if (initFinish && GiftPackActiveChecker.CheckGiftPack(type, param) is { Length: > 0 } triggers) EnqueueTrigger(triggers);
    }

    public void EnqueueTrigger(int[] triggerID)
    {
        foreach (var id in triggerID.Where(CheckTriggerAvailable))
        {
            if (GetGiftPackByTriggerID(id) is not 0 and var pack) giftPackVo.PutInWaitQueue(id, pack);
        }
        UpdateGiftPack(needSave: true);
    }

    public bool CheckTriggerAvailable(int triggerID) => GiftPackConfig.Instance.GetGiftPackTrigger(triggerID) != null
        && !giftPackVo.CheckIsCurActiveTrigger(triggerID) && !giftPackVo.CheckIsInQueue(triggerID) && !offeredBefore.Contains(triggerID);

    /// <summary>One of the cheapest packs that a trigger can offer in this city; 0 for none.</summary>
    public int GetGiftPackByTriggerID(int triggerID)
    {
        var round = RoundMgr.Instance.GetCurRoundID();
        var packs = (GiftPackConfig.Instance.GetGiftPackTrigger(triggerID)?.pool ?? [])
            .Select(id => GiftPackConfig.Instance.GetGiftPackInfoById(id))
            .OfType<GiftPackInfo>()
            .Where(pack => pack.round == 0 || pack.round >= round)
            .ToList();
        if (packs.Count == 0) return 0;

        var grade = packs.Min(pack => pack.grade);
        return GeneralUtils.GetRandomElementInList(packs.FindAll(pack => pack.grade == grade))!.ID;
    }

    /// <summary>Ends the offers whose time is over, and begins those that wait.</summary>
    public void UpdateGiftPack(bool needSave)
    {
        // Nothing changes while the player looks at the offers.
        if (!initFinish || UIMgr.Instance.CheckUIIsOpen(nameof(GiftPackUI))) return;

        giftPackVo.ForgiveWrongClock();
        var ended = EndOldPacks();
        var replaced = OfferWaitingPacks(out var hasNew);
        foreach (var _ in ended) SubGrade();
        if (ended.Count + replaced.Count > 0) UploadGiftPackTriggerInfo([.. ended, .. replaced]);
        if (!needSave && ended.Count == 0 && !hasNew) return;

        DelegateMgr.Instance.onGiftPackUpdate.Send();
        VoManger.instance.Save();
    }

    public void OnServerDataRet(RpgGiftTriggerInfoResponse data)
    {
        // The grade is a short. A negative one counts as the lowest.
        playerGrade = Math.Max(1, (int)unchecked((short)data.RechargeGrade));
        offeredBefore.Clear();
        offeredBefore.UnionWith(data.TriggerRecordList.Select(id => (int)id));
        UpdateGiftPack(needSave: false);
        if (initFinish) return;

        initFinish = true;
        TriggerGiftPackCheck(GiftPackTriggerInfo.TriggerType.RealDayOnline);
    }

    /// <summary>Reports offered packs to the server, so that they aren't offered again.</summary>
    public void UploadGiftPackTriggerInfo(int[] recordId)
    {
        var news = recordId.Except(offeredBefore).ToArray();
        offeredBefore.UnionWith(news);
        ServerDataMgr.Instance.OnRpgGiftPackRequest(playerGrade, news);
    }

    public void OnBuyFinish(int triggerID)
    {
        AddGrade();
        giftPackVo.RemoveFromActiveList(triggerID);
        UploadGiftPackTriggerInfo([triggerID]);
        DelegateMgr.Instance.onGiftPackUpdate.Send();
        VoManger.instance.Save();
    }

    /// <summary>Gives the player a pack that was paid for.</summary>
    /// <param name="metaID">The shop's offer.</param>
    public static void GainShopItemByProductID(string metaID)
    {
        if (MetaItemConfig.instance.GetMetaShopItemByID(metaID) is not { } pack) return;

        var gift = SurvivalGift.Of(pack);
        gift.HandOutGoods();
        Current.Account.diamond += pack.gainDiamondNum;
        Current.Account.coins += pack.gainCup;
        Current.Hero.prestigeCoin += pack.gainPrestige;
        VoManger.instance.Save();
        gift.Announce();
    }

    public void AddGrade()
    {
        giftPackVo.notRechargeTime = 0;
        playerGrade++;
    }

    /// <summary>
    /// Lowers the player's grade, which decides how dear the offered packs are. The more packs weren't bought, the likelier this is.
    /// </summary>
    public void SubGrade()
    {
        var times = ++giftPackVo.notRechargeTime;
        var table = GameValueConfig.Instance;
        var (few, more, many) =
            (table.GetGiftPackRechargeLvCfg1()!, table.GetGiftPackRechargeLvCfg2()!, table.GetGiftPackRechargeLvCfg3()!);
        // value: from how many unbought packs on the row holds; value2: the chance in percent
        var chance = times >= many.value ? 100 : times >= more.value ? more.value2 : times >= few.value ? few.value2 : 0;
        if (Dice.Range(0, 100) < chance) playerGrade = Math.Max(0, playerGrade - 1);
    }

    private static List<int> EndOldPacks()
    {
        var now = Tools.Instance.GetTimeStamp(true);
        var ended = giftPackVo.giftPackList.Where(pack => pack.endTime < now).Select(pack => pack.curTriggerID).ToList();
        ended.ForEach(giftPackVo.RemoveFromActiveList);
        return ended;
    }

    /// <returns>The triggers of the packs that were replaced.</returns>
    private static List<int> OfferWaitingPacks(out bool hasNew)
    {
        var replaced = new List<int>();
        hasNew = false;
        foreach (var pack in giftPackVo.waitQueueList.ToArray())
        {
            if (GiftPackConfig.Instance.GetGiftPackTrigger(pack.curTriggerID) is not { } trigger) continue;

            var old = giftPackVo.GetActivteGiftPackSameType(pack.curGiftPackID);
            if (old != null) replaced.Add(old.curTriggerID);
            else if (giftPackVo.giftPackList.Count >= GiftPackVo.MAX_ACTIVE_COUNT || IsCooling(trigger)) continue;

            giftPackVo.SetGiftPackActive(pack.curTriggerID, pack.curGiftPackID, old);
            giftPackVo.RemoveFromWaitQueue(pack);
            hasNew = true;
        }
        return replaced;
    }

    private static bool IsCooling(GiftPackTriggerInfo trigger) =>
        giftPackVo.GetVoFromHistoryListByType(trigger.type) is { } last
            && Tools.Instance.GetTimeStamp(true) < last.endTime + trigger.coolTime;
}
