using Pb;

namespace KeepTheLamp;

/// <summary>The dialog of the daily reward: a lamp for each day on which the player has come, and a blueprint on the seventh.</summary>
public sealed class DailyRewardDialog : QBDialogBasic
{
    public const string Blueprint = "Item4015";

    private const uint GunGift = 1;
    private const uint VideoReward = 2;

    public SceneObject[] checkIcons = [];
    public SceneObject gift;
    public Text daysTF;
    public Button gainGunBtn;
    public Text gunBtnTextTF;

    public static bool HasGift => Current.Account is { isGainBluePrintReward: false, checkInDays: >= AppVo.DaysForBlueprint };

    public override void OnShow()
    {
        foreach (var (day, mark) in checkIcons.Index()) mark.SetActive(day < Current.Account.checkInDays);
        daysTF.text = $"{Math.Min(Current.Account.checkInDays, AppVo.DaysForBlueprint)} / {AppVo.DaysForBlueprint}";
        RefreshRewardBtn();
    }

    public void OnClickGainGunBtn()
    {
        ButtonEvents.Play(SoundManger.FX.GUI_Click);
        Claim(GunGift, GainBluePrint);
    }

    /// <summary>The button for this is hidden, since no advert network is connected.</summary>
    public void OnClickVideoRewardBtn()
    {
        ButtonEvents.Play(SoundManger.FX.GUI_Click);
        if (!IADFacade.instance.IsHaveAD()) return;

        IADFacade.instance.PlayAD(wasWatched =>
        {
            if (wasWatched) Claim(VideoReward, GainRewardBox);
        });
    }

    private static void Claim(uint reward, Action gain)
    {
        var proxy = new GameHttpRequestProxy();
        proxy.SetProperty(isShowLoadingIcon: true, IfLost.AskPlayer);
        proxy.SendRequest(GameConst.DailyRequest,
            new DailyRequest { Uuid = Current.Account.playerID, DailyType = reward }, DailyResponse.Parser, answer =>
        {
            if (RefusedStatus.ReasonIn(answer.Status) is not ServerError.None and var reason) NetworkNotices.ShowRefusal((int)reason);
            else gain();
        });
    }

    private static void GainRewardBox()
    {
        Current.Account.isGainVideoRewardToday = true;
        Current.Account.boxNum++;
        SaveAndTell("Dialog_ChestList_01");
    }

    private static void SaveAndTell(string nameKey)
    {
        VoManger.instance.Save();
        GUIFlyMsgManger.SayGain(nameKey, 1);
        ButtonEvents.Play(SoundManger.FX.GUI_award);
    }

    private void GainBluePrint()
    {
        Current.Account.isGainBluePrintReward = true;
        Current.Account.TryToAddUnlockItemById(Blueprint);
        SaveAndTell("DailyReward_08");
        if (!IsDestroyed) RefreshRewardBtn();
    }

    private void RefreshRewardBtn()
    {
        gunBtnTextTF.text = QuillBoxFacade.I18N.GetText(Current.Account.isGainBluePrintReward ? "DailyReward_07" : "DailyReward_06");
        gainGunBtn.interactable = HasGift;
        gift.SetActive(!Current.Account.isGainBluePrintReward);
    }
}
