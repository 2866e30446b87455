/*
 * Draws the tool that the blackboard holds at this slot's index, and explains it on a tap. The
 * tool is read anew each time, so a changed slot needs a Refresh to show it.
 */
namespace KeepTheLamp;

/// <summary>One of the three slots for tools. A tap explains the tool in it.</summary>
public class StartGameItemIcon : AccountView
{
    public int index;
    public Image icon;
    public SceneObject plusIcon;

    private string? Tool => VoManger.instance.blackBoard.choiceToolSelectMetaIDs[index];

    public override void Refresh()
    {
        var picture = ItemArt.Icon(Tool ?? "");
        // Only a picture that differs from the shown one pops in, so repeated refreshes stay
        // still.
        if (picture != null && picture != icon.picture)
        {
            // Ends a pop that is still running, so two tweens don't fight over the scale.
            icon.Transform.KillTweens();
            icon.Transform.LocalScale = new Vector2(0.5f);
            icon.Transform.TweenScale(1, seconds: 0.25f).Ease(Ease.OutBack).Unscaled();
        }
        icon.picture = picture;
        plusIcon.SetActive(Tool == null);
    }

    public virtual void OnClickItemIcon()
    {
        if (Tool is { } tool) QBDialogManger.Instance.Open<ItemInfoDialog>(dialog => dialog.OnShow(tool, null));
    }
}
