/*
 * Offers a randomly drawn garden crop with its yield, growing time and price. OnShow draws the
 * crop and keeps it, and a click broadcasts the bed's index with that same crop to
 * GardenDialogMediator, which takes the payment and sows.
 */
namespace KeepTheLamp;

/// <summary>The dialog of an empty garden bed, which offers one crop. It is another one each time the dialog opens.</summary>
public sealed class GardenPlantDialog : QBDialogBasic, IShow<int>
{
    public Nook ripePicture;
    public ItemIcon cropIcon;
    public Text cropTF;
    public WorkPriceView priceView;
    public Button plantButton;

    private int plotIndex;

    public MetaItem Crop { get; private set; }

    public void OnShow(int index)
    {
        (plotIndex, Crop) = (index, GetWantToPlantMeta());
        var (texts, price) = (QuillBoxFacade.I18N, Crop.PlantPrice());
        ripePicture.Show(GardenArt.Ripe(Crop));
        cropIcon.DisplayAsInventoryIcon(Crop.ID, Crop.gainNum, 0);
        cropIcon.SetClickDetail(Crop.ID, 0);
        cropTF.text = string.Format(
            texts.GetText("GardenPlantDialog_Crop"), texts.NameOf(Crop.ID), WorkPriceView.Hours(Crop.timeCost));
        priceView.Show(price);
        // Tested once, when the dialog opens; the click does not test it again.
        plantButton.interactable = price.CanBePaid;
    }

    public void OnClickPlantBtn()
    {
        QuillBoxFacade.NOTIFY.Broadcast(NotifyConfig.GARDEN_DIALOG_CLICK_PLANT_BTN, plotIndex, Crop);
        CloseWithFX(SoundManger.FX.Plant);
    }

    /// <summary>
    /// Draws from all items whose workshop is the garden. There must be at least one, as OnShow
    /// uses the result without a null check.
    /// </summary>
    private static MetaItem GetWantToPlantMeta() => GeneralUtils.GetRandomElementInList(
        MetaItemConfig.instance.GetMetaItemList().Where(item => item.workShopType == MetaWorkshopConfig.WORKSHOP_TYPE_GARDEN).ToList())!;
}
