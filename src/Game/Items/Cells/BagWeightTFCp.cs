namespace KeepTheLamp;

/// <summary>The part of a dialog with the weight of the bag, and a bar that turns red at the limit.</summary>
public sealed class BagWeightTFCp(Text weightTF, Image weightBar) : QBDialogComponent
{
    private const float SlideSeconds = 0.2f;

    public override void OnShow()
    {
        Listen(QuillBoxFacade.NOTIFY.On(NotifyConfig.PLAYER_VO_PROPERTY_CHANGE), Refresh);
        Listen(QuillBoxFacade.NOTIFY.On(NotifyConfig.PLAYER_VO_BAG_LIST_CHANGE), Refresh);
        Refresh();
    }

    public void Refresh()
    {
        var player = Current.Player;
        Show(weightTF, weightBar, player.GetBagItemTotalWeight(), player.property.maxWeight);
    }

    public static void Show(Text weightTF, Image weightBar, int carried, int limit)
    {
        weightTF.text = WeightText.Of(carried, limit);
        weightBar.picture = ItemArt.At(carried >= limit ? "Img/Ui/bar_fill_blood" : "Img/Ui/bar_fill_plain");
        weightBar.KillTweens();
        weightBar.TweenFill(Math.Min(1, (float)carried / Math.Max(1, limit)), SlideSeconds).Unscaled();
    }
}
