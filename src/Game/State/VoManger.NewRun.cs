namespace KeepTheLamp;

/// <summary>Begins runs of the survival game: a new one, one in the next city, or one from the copy of the last defence night.</summary>
public sealed partial class VoManger
{
    private const int RedGirlsRounds = 6;

    /// <summary>A new run with the hero and the tools from the new-game screens.</summary>
    /// <param name="finishCallback">Called when the server has agreed. Until then the old run and the choices stay as they are.</param>
    public void CreateNewGameData(Action finishCallback)
    {
        var tools = blackBoard.choiceToolSelectMetaIDs.OfType<string>().Where(id => id.Length > 0).ToList();
        NetworkServerVerify.instance.OnGameStart([.. tools.Select(id => new ItemVo { metaID = id, num = 1 })], () =>
        {
            BuildRun(tools);
            finishCallback();
        });
    }

    public void ResetData()
    {
        StartRun();
        adVo.ResetData();
        giftPackVo.ResetData();
        playerVo = NewSurvivor();
        mapVo = NewCity();
        mapVo.CurrentEnterBuildVo = mapVo.FirstHouse = new BuildingVo { metaBuildingType = "Tutorial" };
        gameVo.playerCharacterType = blackBoard.choiceHereIndex;
    }

    /// <summary>An empty run, to be filled from the last defence night.</summary>
    public void NewData()
    {
        EmptyRun();
        blackBoard = new BlackBoardVo();
        StartRun();
        playerVo = NewSurvivor();
    }

    /// <summary>Begins the next city. The hero, the account, the packed chest and the power suits are taken along.</summary>
    public void EnterNextRound()
    {
        DropBackUp();
        blackBoard = new BlackBoardVo();
        var hero = gameVo.playerCharacterType;
        StartRun();
        ChangePlayer(hero);
        adVo.ResetData();
        giftPackVo.EnterNextRound();
        playerVo.EnterNextRound();
        mapVo = NewCity();
    }

    public void ChangePropertyByCharacter()
    {
        StartingVitals.Begin(gameVo.playerCharacterType, playerVo.property);
        if (gameVo.playerCharacterType != GlobalConfig.CHARACTER_REDGIRL) return;

        AddItemToBag(ItemIds.RedGirlsPistol, 1);
        AddItemToBag(ItemIds.PistolRounds, RedGirlsRounds);
    }

    /// <summary>Gives paying players their present for a new run.</summary>
    public void TryToAddPayUserItem()
    {
        if (appVo.isAlreadyPay) GameLogicUtils.GivePayersPresent(showTip: false);
    }

    /// <summary>Gives the present that two stores have for a new run.</summary>
    public void TryToAddChannelItem()
    {
        var store = ChannelConfig.Instance.GetChannelInfo(SDKDataMgr.Instance.RealChannelId).name;
        if (store == "vostle") AddItemToBag(ItemIds.OtherTradeFairBag, 1);
        if (store == "zorvix") AddItemToBag(ItemIds.TradeFairBag, 1);
    }

    /// <summary>Changes the run to another hero.</summary>
    public void ChangePlayer(int index)
    {
        gameVo.playerCharacterType = index;
        StartingVitals.FitTo(index, playerVo.property);
        SkillDataMgr.Instance.SyncSkillEffect();
    }

    public void AddItemToBag(string metaID, int num) => AddItemToBag(metaID, num, showTips: false);

    public void AddItemToBag(string metaID, int num, bool showTips) => PlayerVoHanlder.GainItem(metaID, num, reformLv: 0, showTips);

    private void BuildRun(List<string> tools)
    {
        var difficulty = MetaDifficultyConfig.instance;
        if (difficulty.tempDiff != difficulty.CurSelectDiff) difficulty.CurSelectDiff = difficulty.tempDiff;
        DropBackUp();
        ResetData();

        foreach (var tool in tools)
        {
            appVo.SubItemNum(1, tool);
            foreach (var content in MetaItemConfig.instance.GetMetaItemByID(tool)?.boxItemInfo ?? [])
                AddItemToBag(content.metaID, content.num);
        }
        blackBoard.choiceToolSelectIndex = 0;
        blackBoard.choiceToolSelectMetaIDs = new string?[3];

        ChangePropertyByCharacter();
        TryToAddPayUserItem();
        TryToAddChannelItem();
        GameStatistics.instance.CustomEvent("gameStart", [.. tools.Select((id, index) => ("index" + index, id))]);
    }

    private void StartRun()
    {
        keeper.BelongTo(GlobalConfig.PLAYER_ID);
        appVo.isNotBrandNew = true;
        gameVo = GameVo.StartRun();
    }

    private static MapVo NewCity() =>
        new GenerateMapVoHelper().GenerateMapVo(GlobalConfig.BIG_MAP_GROUP_NUM_X, GlobalConfig.BIG_MAP_GROUP_NUM_Y);

    private static PlayerVo NewSurvivor()
    {
        var survivor = new PlayerVo();
        StartingVitals.Begin(GlobalConfig.CHARACTER_DAVID, survivor.property);
        return survivor;
    }
}
