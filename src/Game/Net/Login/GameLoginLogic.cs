using System.Globalization;
using Pb;

namespace KeepTheLamp;

/// <summary>Logs the player in, first at the store and then at the game server, and takes over what the server knows about him.</summary>
public sealed class GameLoginLogic : Singleton<GameLoginLogic>
{
    private const uint Accepted = 0;

    /// <summary>The seconds after which a window shows that the store is being asked. Mostly the store answers sooner.</summary>
    private const float StorePatience = 1;

    private Action? finished;
    private GameHttpRequestProxy? request;

    public GameLoginLogic() => GameSDK.Instance.LoggedOut.Add(OnLoggedOut);

    public static GameLoginLogic instance => Instance;

    public void SetLogincFinishCallback(Action callback) => finished = callback;

    /// <summary>Logs the player in. Goes straight on if that has been done.</summary>
    public void DoLoginLogic()
    {
        ServerDataMgr.Instance.IsFirstLogin = !VoManger.instance.isAlreadyLogin;
        if (VoManger.instance.isAlreadyLogin) finished?.Invoke();
        else
        {
            GameSDK.Instance.Login(StartLoginToGameServer);
            QuillBoxFacade.instance?.After(StorePatience, ShowWaiting, nameof(ShowWaiting));
        }
    }

    /// <summary>Takes over the server's answer, and continues with the step that waited for the login.</summary>
    public void StartLoginSyncLogic(GameLoginResponse answer)
    {
        if (answer.Uuid.Length == 0)
        {
            // Without an id the saved game would not be found, and a new one would take its place.
            Log.Error("Login succeed ,but player is null");
            NetworkNotices.OfferRetry(GameHttpRequestProxy.ERROR_DECODE_DATA, DoLoginLogic);
            return;
        }

        SyncDataFromServer(answer);
        SyncShopMetaList(answer);
        VoManger.instance.isAlreadyLogin = true;
        finished?.Invoke();
    }

    private static void OnLoggedOut()
    {
        // The next login reads the last save, so what has changed since then is saved first.
        if (VoManger.instance.isAlreadyLogin) VoManger.instance.Save();

        VoManger.instance.isAlreadyLogin = false;
        HeroMgr.Instance.ClearWhenLogout();
        CombatMgr.Instance.SelectMapIndex = 0;
        SceneMgr.Instance.ChangeScene(GlobalConfig.SCENE_WELCOME);
    }

    private static void ShowWaiting()
    {
        if (!QBDialogManger.Instance.CheckDialogIsOpen(DialogConfig.DuringLoginDialog)) QBDialogManger.Instance.Open<DuringLoginDialog>();
    }

    /// <param name="data">What the store said about the player. The server checks it.</param>
    private void StartLoginToGameServer(string data)
    {
        QuillBoxFacade.instance?.StopRoutine(nameof(ShowWaiting));
        QuillBoxFacade.NOTIFY.Broadcast(NotifyConfig.DURING_LOGIN_FINISH);

        // After two clicks the store answers twice. Only the last login is valid.
        if (VoManger.instance.isAlreadyLogin) return;
        request?.Dispose();

        var login = Json.Read<ChannelLogin>("Login", data);
        login.PackageId = SDKDataMgr.Instance.PackageId;
        request = new GameHttpRequestProxy();
        request.SetProperty(isShowLoadingIcon: true, IfLost.AskPlayer);
        request.SendRequest(GameConst.GameLoginRequest, new GameLoginRequest
        {
            Channel = GlobalConfig.CHANNEL_ID,
            Data = Json.Write(login),
            Version = App.Version,
            Device = App.InstallationId,
        }, GameLoginResponse.Parser, OnReceivePlayerLoginResult);
    }

    private void OnReceivePlayerLoginResult(GameLoginResponse answer)
    {
        if (answer.Status != Accepted)
        {
            LoginStops.Show(answer, StartLoginSyncLogic);
            return;
        }
        GameVariable.GameLoginTime = (float)Time.Now;
        StartLoginSyncLogic(answer);
    }

    private static void SyncDataFromServer(GameLoginResponse answer)
    {
        GlobalConfig.PLAYER_ID = answer.Uuid;
        VoManger.LoadOrInitNew();

        var account = Current.Account;
        account.playerDisplayID = answer.Userid;
        account.playerID = answer.Uuid;
        account.playerNickName = answer.Name;
        account.isAlreadyPay = answer.TotalPay > 0;
        account.checkInDays = (int)answer.SignStatus;
        account.isGainBluePrintReward = answer.BlueprintStatus != 0;
        account.isGainShareRewardToday = answer.ShareStatus != 0;
        account.isGainVideoRewardToday = answer.VideoStatus != 0;
        VoManger.instance.giftPackVo.onlineDay = (int)answer.OnlineData;

        // The server on this machine takes a player with a saved game for a new one, so it has lost its books. The save tells it what the
        // player owns. For any other server, its own list counts.
        if (answer.New == 1 && account.isNotBrandNew && VoManger.instance.HasBooks) VoManger.instance.Save();
        else SyncPossessions(answer, account);
    }

    private static void SyncPossessions(GameLoginResponse answer, AppVo account)
    {
        account.isNotBrandNew = answer.New != 1;
        account.boxNum = (int)answer.Box;
        account.coins = (int)answer.Coin;
        account.diamond = (int)answer.Cash;
        SyncUnlocks(answer, account);
        account.outGameItemVoList = [.. answer.Bag.Select(NewItem)];
        account.skilVoList = [.. answer.SkillList.Select(skill => new SkillVo { ID = skill.Id, level = (int)skill.Level })];
        QuillBoxFacade.NOTIFY.LaterBroadcast(NotifyConfig.OUT_GAME_VO_CHANGE);
        QuillBoxFacade.NOTIFY.LaterBroadcast(NotifyConfig.OUT_GAME_TREASURE_BOX_VO_CHANGE);
    }

    private static void SyncUnlocks(GameLoginResponse answer, AppVo account)
    {
        // The server only knows the items that the shop sells. Items that were found or given stay.
        var offers = MetaItemConfig.instance.shopList;
        account.unlockItemArray.RemoveAll(id => Array.Exists(offers, offer => offer.unlockMetaID == id));
        account.characterUnlockVo = new BooleanSwitchVo();
        foreach (var id in answer.Unlock)
        {
            if (Array.Find(offers, offer => offer.ID == id) is not { } sold) continue;

            if (sold.unlockType == MetaShopItem.UNLOCK_TYPE_ITEM) account.unlockItemArray.Add(sold.unlockMetaID);
            else if (int.TryParse(sold.unlockMetaID, CultureInfo.InvariantCulture, out var hero)) account.characterUnlockVo.SetSwitch(hero);
            else Log.Error($"Can't parse unlock metaID {sold.unlockMetaID} to int");
        }
    }

    private static ItemVo NewItem(Item owned)
    {
        var item = ItemVo.GetNewOne(owned.Id, 0);
        item.num = (int)owned.Num;
        return item;
    }

    /// <summary>The server may set what the shop's offers cost, and in which money.</summary>
    private static void SyncShopMetaList(GameLoginResponse answer)
    {
        foreach (var priced in answer.ShopList)
        {
            if (MetaItemConfig.instance.GetMetaShopItemByID(priced.Id) is not { } offer) continue;

            offer.buyType = (int)priced.BuyType;
            offer.priceString = priced.Display;
            offer.diamondCostNum = (int)priced.Value;
        }
    }
}
