namespace KeepTheLamp;

/// <summary>What the old man says once a city is won: pack the box, then choose where to fly.</summary>
public sealed class RoundTalkUI : BaseUI
{
    public Button btnClose;
    public Button btnChest;
    public Button btnGo;

    protected override void AddUIEvent()
    {
        AddBtnEvent(btnClose, Close);
        AddBtnEvent(btnChest, OnClickChestBtn);
        AddBtnEvent(btnGo, OnClickGoBtn);
    }

    private static void OnClickChestBtn() => QBDialogManger.Instance.PopDialog(DialogConfig.RoundChestDialog, SoundManger.FX.GUI_open);

    private void OnClickGoBtn()
    {
        Close();
        UIMgr.Instance.OpenUI("MapUI");
    }
}
