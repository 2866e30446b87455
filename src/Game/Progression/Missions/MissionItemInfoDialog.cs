/*
 * Fills the dialog from an item's ID and, for a new item, goes on working after the dialog is
 * hidden. OnShow keeps the ID and the flag; OnHide reads both to animate a copy of the icon. The
 * talk waits until that copy is gone.
 */
namespace KeepTheLamp;

/// <summary>Shows a mission item. A new one flies to the walkie-talkie when the dialog is closed, and a talk about it follows.</summary>
public sealed class MissionItemInfoDialog : QBDialogBasic, IShow<string, bool>
{
    public Image icon;
    public Text titleTF;
    public Text descTF;

    private string metaID = "";
    private bool isNewItem;

    public static Picture? PictureOf(string item) => Resources.Load<Picture>($"{GlobalConfig.ICON_FOLDER_PATH}/{item}");

    public void OnShow(string item, bool isNew)
    {
        (metaID, isNewItem) = (item, isNew);
        icon.picture = PictureOf(item);
        titleTF.text = QuillBoxFacade.I18N.NameOf(item);
        descTF.text = QuillBoxFacade.I18N.DescriptionOf(item);
        if (isNew) SoundManger.instance.PlayFX(SoundManger.FX.GUI_award);
    }

    public override void OnHide()
    {
        if (!isNewItem) return;

        var talk = MetaMissionItemConfig.instance.GetMissionItem(metaID)?.triggerDialougeID ?? "";
        // The copy hangs on a layer instead of on the dialog, so hiding the dialog doesn't take it
        // along.
        var copy = icon.SceneObject.Copy(UIRoot.Layer("DialogRoot/NormalUI"));
        copy.Transform.Position = icon.Transform.Position;
        if (InterphoneBtn.Shown != null) copy.Transform.TweenPosition(InterphoneBtn.Shown.Middle, 0.7f).Delay(0.3f);
        copy.GetComponent<Image>()!.TweenAlpha(0.2f, seconds: 0.3f).Delay(1);
        // The flight lasts from 0.3 to 1 second; shrinking and fading follow until 1.3.
        copy.Transform.TweenScale(0.2f, seconds: 0.3f).Delay(1).Then(() =>
        {
            copy.Destroy();
            if (talk != "") Tools.Instance.HoldTalk(talk, isRunFinishAction: true);
        });
    }
}
