using Pb;

namespace KeepTheLamp;

/// <summary>The dialog for gift codes. The server checks the code, and the player gets its gifts.</summary>
public sealed class CDKeyDialog : QBDialogBasic
{
    public const uint Accepted = 0;
    public const uint NoSuchCode = 1;
    public const uint UsedUp = 2;

    private const string BoxPicture = "Img/Ui/reward_box";

    public InputField cdKey;
    public Button exchangeBtn;

    public override void Initialize()
    {
        cdKey.Entered = exchangeBtn.Click;
        cdKey.Changed = typed => exchangeBtn.interactable = typed != "";
    }

    public override void OnShow()
    {
        cdKey.text = "";
        exchangeBtn.interactable = false;
    }

    public void OnClickExchangeBtn()
    {
        ButtonEvents.Play(SoundManger.FX.GUI_Click);
        exchangeBtn.interactable = false;
        var request = new CDKeyRequest { Uuid = Current.Account.playerID, Cdkey = cdKey.text };
        new GameHttpRequestProxy().SendRequest(
            GameConst.CDKeyRequest, request, CDKeyResponse.Parser, OnReceiveExchangeResult, AllowAnotherTry);
    }

    private static void HandOut(CDKeyResponse gift)
    {
        var account = Current.Account;
        account.boxNum += (int)gift.Box;
        account.coins += (int)gift.Coin;
        account.diamond += (int)gift.Diamond;
        var items =
            gift.Gift.Select(item => new MetaCombineInfo { metaID = item.Id, num = (int)item.Num, reformLv = (short)item.Lv }).ToList();
        foreach (var item in items) PlayerVoHanlder.GainItem(item.metaID, item.num, item.reformLv, showTip: true);
        VoManger.instance.Save();

        if (gift.Box > 0)
        {
            QuillBoxFacade.NOTIFY.Broadcast(NotifyConfig.OUT_GAME_TREASURE_BOX_VO_CHANGE);
            GUIFlyMsgManger.SayGain("Dialog_ChestList_01", (int)gift.Box);
        }

        // The server has added the things for the story mode itself, so they are only shown.
        var storyItems = gift.NewGift.Select(item => new BagCombineItem(item.Id, BagItemType.Item, item.Count)).ToList();
        if (items.Count + storyItems.Count + gift.Coin + gift.Diamond + gift.NewGold == 0) return;

        UIMgr.Instance.Open<GainItemsUI>().SetItemList(
            items, storyItems, (int)gift.NewGold, (int)gift.Diamond, gift.Box > 0 ? BoxPicture : "", cup: (int)gift.Coin);
    }

    private static void Refuse(string textKey) =>
        GUIFlyMsgManger.SayError(textKey);

    private void OnReceiveExchangeResult(CDKeyResponse answer)
    {
        AllowAnotherTry();
        switch (answer.Status)
        {
            case Accepted:
                StopWriting();
                HandOut(answer);
                break;
            case NoSuchCode: Refuse("Error_10"); break;
            case UsedUp: Refuse("Error_11"); break;
        }
    }

    /// <summary>Ends the writing, since Enter would else send the code again while the gifts are shown.</summary>
    private void StopWriting()
    {
        if (IsDestroyed || !IsActive) return;
        cdKey.text = "";
        Pointers.Select(null);
    }

    private void AllowAnotherTry()
    {
        if (!IsDestroyed) exchangeBtn.interactable = true;
    }
}
