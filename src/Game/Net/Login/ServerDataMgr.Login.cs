using Pb;

namespace KeepTheLamp;

// What the game asks its server at the login, and regularly afterwards.
public sealed partial class ServerDataMgr
{
    private const float PollGap = 60;

    /// <summary>The seconds after the login at which the game asks for the diamonds again: a payment may have arrived late.</summary>
    private static readonly float[] diamondSyncs = [1, 4, 7];

    private float sinceLastPoll;

    public bool LoginFinish => VoManger.instance.isAlreadyLogin;

    /// <summary>Asks the server for the hero's values once a minute, because energy comes back with time. Called every frame.</summary>
    public void Update()
    {
        sinceLastPoll += Time.RealDelta;
        if (sinceLastPoll <= PollGap || !LoginFinish) return;

        sinceLastPoll = 0;
        HeroAttributeReq();
    }

    /// <param name="callBack">Called when the bag has come, and with it everything that the home screen needs.</param>
    public void SeverLoginReq(Action callBack) => Ask(
        GameConst.SeverLoginRequest, StoryLogin(), ServerLoginResponse.Parser,
        answer => OnServerLoginResponse(answer, callBack), ifLost: IfLost.AskPlayer);

    public void HeroAttributeReq() => Ask(
        GameConst.HeroAttributeRequest, new HeroAttributeRequest(),
        HeroAttributeResponse.Parser, OnHeroAttributeResponse, showLoading: false);

    private static SeverLoginRequest StoryLogin() =>
        new() { Token = SDKDataMgr.Instance.Token, UserId = SDKDataMgr.Instance.UserId.ToString() };

    private void OnServerLoginResponse(ServerLoginResponse answer, Action callBack)
    {
        Current.Hero.InitServerData(answer);
        ShopMgr.Instance.OnLogin(answer.FreeCard);
        GameVariable.PlayerAge = answer.Age;
        if (answer.Getrewards is [var survival, var story, ..]) GameVariable.GetAuthentNameReward = [survival, story];
        BagReq(callBack);
        DelegateMgr.Instance.LoginFinishListener.Send();
        foreach (var seconds in diamondSyncs) QuillBoxFacade.instance?.After(seconds, OnRpgGetDiamondRequest);
    }

    private void BagReq(Action callBack) => Ask(
        GameConst.BagRequest, new BagRequest(), BagResponse.Parser, answer =>
        {
            callBack();
            BagMgr.Instance.InitData(answer);
            HeroInfoReq();
            SyncLists();
        }, ifLost: IfLost.AskPlayer);

    /// <summary>Asks for the lists that the server keeps. They replace those of the save.</summary>
    private void SyncLists()
    {
        OnRpgReformListRequest();
        OnRpgGetPrestigeItem(isAddToBag: true);
        OnRpgBatteryRequest(); // the cannons
        OnRpgWarItemRequest(); // the levels of the house and its workshops
        OnRpgGiftTriggerInfoRequest();
        OnSpecialItemSyncRequest();
        OnShopOrderRequest();
        GetYMCardTimeRequest();
        OnOldGetCardTimeRequest();
        OnDefendPassRequest(); // the next defence night
        OnFrequencyRequest(); // the cities that are won
    }

    private static void OnHeroAttributeResponse(HeroAttributeResponse answer)
    {
        // In a fight the answer would heal the hero.
        if (!SceneMgr.Instance.IsCombateScene())
        {
            Current.Hero.InitServerData(answer);
            DelegateMgr.Instance.LoginFinishListener.Send();
        }
        GameVariable.GameOverReason = answer.IsGameOver;
    }
}
