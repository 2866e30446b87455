namespace KeepTheLamp;

/// <summary>The choice of one thing from a gift. If the player takes nothing, the gift stays in the bag.</summary>
public sealed class GiftSelectUI : BaseUI
{
    private const float LeastWidth = 560;
    private const float Rim = 36;

    public RectTransform bgRect;
    public HorizontalLayout layout;
    public GiftSelectItem[] items = [];
    public Text titleTxt;
    public Image itemicon;
    public Text itemDesc;

    public void SetItemList(ItemVo gift, int useNum, IReadOnlyList<MetaCombineInfo> offers)
    {
        itemicon.picture = ItemArt.Icon(gift.metaID);
        titleTxt.text = QuillBoxFacade.I18N.NameOf(gift.metaID);
        itemDesc.text = QuillBoxFacade.I18N.DescriptionOf(gift.metaID);
        foreach (var (index, cell) in items.Index())
        {
            cell.SceneObject.SetActive(index < offers.Count);
            if (index < offers.Count) cell.Offer(gift, useNum, offers[index]);
        }
        bgRect.Size = bgRect.Size with { X = Math.Max(LeastWidth, layout.PreferredWidth + 2 * Rim) };
    }

    protected override void OnActive()
    {
        base.OnActive();
        ButtonEvents.Play(SoundManger.FX.GUI_Click);
        Listen(QuillBoxFacade.NOTIFY.On(NotifyConfig.CLOSE_GIFTSELETUI), Close);
    }
}
