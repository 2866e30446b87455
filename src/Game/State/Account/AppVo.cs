namespace KeepTheLamp;

/// <summary>
/// The saved account: settings, money, and what the player keeps from run to run. The server answers each login with its
/// part of it, which replaces the saved one.
/// </summary>
public sealed class AppVo : IJsonSerializable
{
    /// <summary>After so many <see cref="checkInDays"/> the player gets the blueprint of the daily reward.</summary>
    public const int DaysForBlueprint = 7;

    private const int RanksKept = 10;

    public readonly Balance Diamonds = new();
    public readonly Balance Coins = new();
    public int boxNum;

    /// <summary>The tools that can be taken into a new run.</summary>
    public List<ItemVo> outGameItemVoList = [];

    public List<SkillVo> skilVoList = [];
    public bool isNotBrandNew;
    public string playerID = "notset";
    public string playerDisplayID = "";

    /// <summary>In the list of the longest lives.</summary>
    public string playerNickName = "";

    /// <summary>The ids of the known blueprints.</summary>
    public List<string> unlockItemArray = [];

    /// <summary>The unlocked heroes, by their number.</summary>
    public BooleanSwitchVo characterUnlockVo = new();

    public bool isPlaySound = true;
    public bool isPlayFX = true;

    /// <summary>"ZH_CN" or "EN_US".</summary>
    public string language = "";

    public bool isAlreadyFirstPopChoiceHeroDialog;
    public bool isAlreadyPay;
    public bool isAlreadyAskForVote;
    public string choiceSkillMetaID = GlobalConfig.DEFAULT_SKILL_META_ID;

    /// <summary>On how many days the player has come. Each login replaces it with the server's number.</summary>
    public int checkInDays = 15;

    public bool isGainBluePrintReward;
    public bool isGainVideoRewardToday;
    public bool isGainShareRewardToday;

    /// <summary>Not saved: the server knows whether today's reward was given.</summary>
    public DateTime lastShareTime;
    public List<RankVo> rankList = [];

    public AppVo() => DoSetLanguageByDevice();

    public int diamond { get => Diamonds.Amount; set => Diamonds.Amount = value; }

    public int coins { get => Coins.Amount; set => Coins.Amount = value; }

    public void DoSetLanguageByDevice()
    {
        var isChinese = App.Language is SystemLanguage.Chinese or SystemLanguage.ChineseSimplified or SystemLanguage.ChineseTraditional;
        Log.Info(isChinese ? "Init set language to chinese" : "Init set language to english");
        language = isChinese ? GlobalConfig.I18N_ZH : GlobalConfig.I18N_EN;
    }

    public void TryToUnlockCharactor(int characterID)
    {
        characterUnlockVo.SetSwitch(characterID);
        TellChange();
    }

    public void AddRank(string name, int time)
    {
        rankList.Add(new RankVo { name = name, time = time });
        rankList = [.. rankList.OrderByDescending(rank => rank.time).Take(RanksKept)];
    }

    /// <param name="metaID">The shop's offer.</param>
    public void TryToAddUnlockItem(string metaID)
    {
        if (MetaItemConfig.instance.GetMetaShopItemByID(metaID) is { } offer) TryToAddUnlockItemById(offer.unlockMetaID);
    }

    public void TryToAddUnlockItemById(string id)
    {
        if (unlockItemArray.Contains(id)) return;

        unlockItemArray.Add(id);
        QuillBoxFacade.NOTIFY.LaterBroadcast(NotifyConfig.SHOP_DIALOG_REFRESH_UI);
        TellChange();
    }

    /// <summary>
    /// Takes a price that the server has agreed to. If there is less, the server has told the new total first, and the price is paid.
    /// </summary>
    public void SubCoins(int subNum)
    {
        if (subNum > coins) return;

        VoManger.instance.giftPackVo.UpdateMoneyLessTime(MoneyType.Coins, coins, coins - subNum);
        coins -= subNum;
    }

    /// <summary>For scripts. The game writes to <see cref="coins"/>.</summary>
    public void AddCoins(int addNum) => coins += addNum;

    /// <inheritdoc cref="SubCoins"/>
    public void SubDiamond(int subNum) => diamond -= subNum > diamond ? 0 : subNum;

    public void AddItemByVo(ItemVo vo)
    {
        if (vo.metaID == GlobalConfig.COINS_META_ID) coins += vo.num;
        else if (vo.metaID == GlobalConfig.DIAMOND_META_ID) diamond += vo.num;
        else if (Find(vo.metaID) is { } owned) owned.num += vo.num;
        else outGameItemVoList.Add(vo);
        TellChange();
    }

    public void AddItemNum(int num, string metaID)
    {
        var item = Find(metaID);
        if (item == null) outGameItemVoList.Add(item = new ItemVo { metaID = metaID });
        item.num += num;
        TellChange();
    }

    public void SubItemNum(int num, string metaID)
    {
        if (Find(metaID) is { } item)
        {
            item.num -= num;
            if (item.num < 1) outGameItemVoList.Remove(item);
        }
        TellChange();
    }

    public int GetItemVoNum(string metaID) => Find(metaID)?.num ?? 0;

    public int GetSkillNowLevel(string metaID) =>
        metaID == GlobalConfig.DEFAULT_SKILL_META_ID ? 1 : skilVoList.Find(skill => skill.ID == metaID)?.level ?? 0;

    public void LevelUpSkill(string metaID)
    {
        if (metaID == GlobalConfig.DEFAULT_SKILL_META_ID)
        {
            Log.Error("The first skill has only one level (eA45OruWKg).");
            return;
        }
        var skill = skilVoList.Find(skill => skill.ID == metaID);
        if (skill == null) skilVoList.Add(skill = new SkillVo { ID = metaID });
        skill.level++;
    }

    public void Fields(JsonFields json)
    {
        json.Field("a", ref isPlaySound);
        json.Field("b", ref isPlayFX);
        json.Field("c", ref language, missing: GlobalConfig.I18N_ZH);
        json.Field("d", ref isAlreadyFirstPopChoiceHeroDialog);
        json.Field("e", ref isAlreadyAskForVote, missing: true);
        json.Field("f", ref choiceSkillMetaID, missing: GlobalConfig.DEFAULT_SKILL_META_ID);
        var savedCoins = coins;
        json.Field("g1", ref savedCoins);
        coins = savedCoins;
        json.Field("g2", ref boxNum);
        json.Field("g5", ref isNotBrandNew);
        json.Record("g7", characterUnlockVo);
        json.Records("g3", outGameItemVoList);
        json.Records("g4", skilVoList);
        json.Texts("g6", unlockItemArray);
        json.Records("g8", rankList);
    }

    private ItemVo? Find(string metaID) => outGameItemVoList.Find(item => item.metaID == metaID);

    private static void TellChange() => QuillBoxFacade.NOTIFY.LaterBroadcast(NotifyConfig.OUT_GAME_VO_CHANGE);
}
