namespace KeepTheLamp;

/// <summary>A slot in the choice of tools. The next tool goes into the one with the frame.</summary>
public sealed class ChoiceToolsLeftSideIcon : StartGameItemIcon
{
    public SceneObject selectFrame;

    public override void Refresh()
    {
        base.Refresh();
        selectFrame.SetActive(index == VoManger.instance.blackBoard.choiceToolSelectIndex);
    }

    public override void OnClickItemIcon()
    {
        ButtonEvents.Play(SoundManger.FX.GUI_Click);
        QuillBoxFacade.NOTIFY.Broadcast(NotifyConfig.CHOICE_TOOLS_DIALOG_CLICK_LEFT_ICON, index);
    }
}
