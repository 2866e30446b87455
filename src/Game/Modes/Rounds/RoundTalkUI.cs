namespace KeepTheLamp;

/// <summary>What the old man says once a city is won: pack the box, then choose where to fly.</summary>
public sealed class RoundTalkUI : BaseUI
{
    public Button btnClose;
    public Button btnChest;
    public Button btnGo;

    private bool? wasPacked;

    // The box is packed in a dialog above this window.
    protected override void OnFrame()
    {
        var isPacked = VoManger.instance.roundVo.roundChest.itemVoList.Count > 0;
        if (isPacked == wasPacked) return;

        wasPacked = isPacked;
        MainButton.Mark(btnChest.SceneObject, !isPacked, otherKey: Key.E);
        MainButton.Mark(btnGo.SceneObject, isPacked, otherKey: Key.E);
    }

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
