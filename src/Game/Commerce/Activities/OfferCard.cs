namespace KeepTheLamp;

/// <summary>The card of a present or pass on a page, with its contents and the button that takes or buys it.</summary>
public sealed class OfferCard : Component
{
    private static readonly Color dimmed = Color.Parse("#9cb4c0");

    public Image? picture;
    public Text? title;
    public Text? description;
    public RewardRow goods;
    public Button button;
    public Text buttonText;

    /// <summary>The light behind a present that can be taken.</summary>
    public SceneObject? glow;

    public void SetTexts(string name, string about = "")
    {
        if (title != null) title.text = name;
        if (description != null) description.text = about;
    }

    public void ShowOffer(string shopMetaID)
    {
        var offer = MetaItemConfig.instance.GetMetaShopItemByID(shopMetaID)!;
        picture!.picture = ItemArt.At(ShopDialogMgr.PictureOf(offer));
    }

    public void ForSale(string label, Action buy) => SetButton(label, buy, shines: false);

    public void Ready(string label, Action collect) => SetButton(label, collect, shines: true);

    public void Done(string label) => SetButton(label, null, shines: false);

    /// <summary>Makes the button grey. A press still says why.</summary>
    public void Spent(string label, Action tellWhy)
    {
        SetButton(label, tellWhy, shines: false);
        SetGrey(true);
    }

    private void SetButton(string label, Action? action, bool shines)
    {
        SetGrey(false);
        buttonText.text = label;
        button.interactable = action != null;
        if (action != null) ButtonEvents.Bind(button, action, SoundManger.FX.GUI_Click);
        if (glow != null) glow.SetActive(shines);
    }

    private void SetGrey(bool isGrey)
    {
        var face = button.GetComponent<Image>()!;
        Tools.Instance.SetSpriteGray(face, isGrey);
        face.color = isGrey ? dimmed : Color.White;
    }
}
