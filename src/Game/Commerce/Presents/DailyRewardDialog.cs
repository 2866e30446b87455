using Pb;

namespace KeepTheLamp;

/// <summary>A lamp for each day on which the player has looked in, and a blueprint for the seventh.</summary>
public sealed class DailyRewardDialog : QBDialogBasic
{
    private const string Blueprint = "Item4015";
    private const int DaysForBlueprint = 7;
    private const uint GunGift = 1;

    public SceneObject[] checkIcons = [];
    public SceneObject gift;
    public Text daysTF;
    public Button gainGunBtn;
    public Text gunBtnTextTF;

    public static bool HasGift => Account is { isGainBluePrintReward: false, checkInDays: >= DaysForBlueprint };

    private static AppVo Account => VoManger.instance.appVo;

    public override void OnShow()
    {
        foreach (var (day, mark) in checkIcons.Index()) mark.SetActive(day < Account.checkInDays);
        daysTF.text = $"{Math.Min(Account.checkInDays, DaysForBlueprint)} / {DaysForBlueprint}";
        RefreshRewardBtn();
    }

    public void OnClickGainGunBtn()
    {
        ButtonEvents.Play(SoundManger.FX.GUI_Click);
        var request = new DailyRequest { Uuid = Account.playerID, DailyType = GunGift };
        var proxy = new GameHttpRequestProxy();
        proxy.SetProperty(isShowLoadingIcon: true, isUseRetry: true);
        proxy.SendRequest(GameConst.DailyRequest, request, DailyResponse.Parser, answer =>
        {
            if (answer.Status != 0) NetworkNotices.ShowRefusal((int)answer.Status);
            else GainBluePrint();
        });
    }

    private void GainBluePrint()
    {
        Account.isGainBluePrintReward = true;
        Account.TryToAddUnlockItemById(Blueprint);
        VoManger.instance.Save();

        var texts = QuillBoxFacade.I18N;
        var message = string.Format(texts.GetText("FlyMsg_02"), texts.GetText("DailyReward_08"), 1);
        QuillBoxFacade.NOTIFY.Broadcast(NotifyConfig.UICOMMON_SHOW_FLY_MSG, message);
        ButtonEvents.Play(SoundManger.FX.GUI_award);
        if (this != null) RefreshRewardBtn();
    }

    private void RefreshRewardBtn()
    {
        gunBtnTextTF.text = QuillBoxFacade.I18N.GetText(Account.isGainBluePrintReward ? "DailyReward_07" : "DailyReward_06");
        gainGunBtn.interactable = HasGift;
        gift.SetActive(!Account.isGainBluePrintReward);
    }
}
