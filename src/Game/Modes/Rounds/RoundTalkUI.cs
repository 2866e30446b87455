namespace KeepTheLamp;

/// <summary>The screen of the old man after a won city. It leads to the chest for the next city, and then to the pilot's map.</summary>
public sealed class RoundTalkUI : BaseUI
{
    public Button btnClose;
    public Button btnChest;
    public Button btnGo;

    private bool? wasPacked;

    // In each frame, since the chest is packed in a dialog above this screen.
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
