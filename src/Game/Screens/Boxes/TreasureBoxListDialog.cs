namespace KeepTheLamp;

/// <summary>The list of the account's reward boxes, which can be opened one by one.</summary>
public sealed class TreasureBoxListDialog : QBDialogBasic
{
    public SceneObject noBoxTF;
    public SceneObject boxIconRoot;
    public Text boxNumTF;
    public Button openBtn;

    public override void OnShow() => Refresh();

    public void OnClickOpenChestBtn()
    {
        ButtonEvents.Play(SoundManger.FX.GUI_Click);
        QuillBoxFacade.NOTIFY.Broadcast(NotifyConfig.CLICK_TO_OPEN_TREASURE_BOX);
    }

    protected override void OnActive() => Listen(QuillBoxFacade.NOTIFY.On(NotifyConfig.OUT_GAME_TREASURE_BOX_VO_CHANGE), Refresh);

    private void Refresh()
    {
        var boxes = Current.Account.boxNum;
        boxIconRoot.SetActive(boxes > 0);
        noBoxTF.SetActive(boxes < 1);
        openBtn.interactable = boxes > 0;
        boxNumTF.text = $"x{boxes}";
    }
}
