namespace KeepTheLamp;

/// <summary>The cell of a reward, for both modes: an item, money or any picture. A tap on an item opens its description.</summary>
public class TaskAwardItem : BaseView
{
    private const string PlainBackground = "itemViewUI/pic_oldItemBg";
    private const int MoneyLevel = 5;
    private const float SpecialScale = 1.25f;

    public Image icon;
    public Image quality;
    public Image qualityBg;
    public Text num;
    public Button btnIcon;
    public SceneObject chipTag;
    public Text? nameTxt;

    private static int AccountMoneyLevel => GlobalConfig.IsStoryMode ? MoneyLevel : 0;

    /// <summary>Shows a thing of the story mode.</summary>
    public void SetId(int id, BagItemType type, int count)
    {
        var item = StoryItem.Of(id, type);
        Show(ItemArt.Icon(item.Icon), item.Name, count, item.Level, id == 0 ? null : () => Tools.Instance.ShowItemDetailTip(id, type));
        chipTag.SetActive(item.IsChip);
    }

    /// <summary>Shows an item of the survival game.</summary>
    public void SetOldModId(string metaID, int count, int reformLv)
    {
        var picture = Resources.Load<Picture>($"{ItemArt.Folder}{metaID}_shop") ?? ItemArt.Icon(metaID);
        Show(picture, ReformDataMgr.Instance.GetItemNameByReformLv(metaID, reformLv), count, level: 0,
            () => UIMgr.Instance.Open<ItemDetailUI>().SetOldModId(metaID, 1, reformLv));

        if (Tools.Instance.GetItemBgByQuality(ItemArt.QualityOf(metaID, reformLv), reformLv) is { } rebuilt) qualityBg.picture = rebuilt;
    }

    /// <param name="isNew">True for the gold of the story mode, false for the coins of the survival game.</param>
    public void SetGoldView(int count, bool isNew)
    {
        if (isNew) Show(ItemArt.At(ItemArt.Gold), QuillBoxFacade.I18N.GetText("Common_Gold"), count, MoneyLevel, onTap: null);
        else ShowMoney(ItemArt.Coins, GlobalConfig.COINS_META_ID, count, level: 0);
    }

    public void SetDimondView(int count) => ShowMoney(ItemArt.Diamond, GlobalConfig.DIAMOND_META_ID, count, AccountMoneyLevel);

    public void SetPrestigeView(int count) => ShowMoney(ItemArt.Prestige, GlobalConfig.PRESTIGE_META_ID, count, AccountMoneyLevel);

    public void SetSpecialPic(string imgPath)
    {
        Show(ItemArt.At(imgPath), "", count: 0, level: 0, onTap: null);
        icon.Transform.LocalScale = new Vector2(SpecialScale);
    }

    /// <summary>Shows several things as one picture.</summary>
    public void SetBundle(string imgPath, string name, Action onTap) => Show(ItemArt.At(imgPath), name, count: 0, level: 0, onTap);

    private void ShowMoney(string picture, string metaID, int count, int level) =>
        Show(ItemArt.At(picture), QuillBoxFacade.I18N.NameOf(metaID), count, level, onTap: null);

    /// <summary>Sets all parts of the cell, so that nothing of its last contents stays.</summary>
    private void Show(Picture? picture, string name, int count, int level, Action? onTap)
    {
        icon.picture = picture;
        icon.Transform.LocalScale = Vector2.One;
        quality.picture = ItemArt.Frame(level);
        qualityBg.picture = ItemArt.At(PlainBackground);
        num.text = count == 0 ? "" : Invariant($"{count}");
        if (nameTxt != null) nameTxt.text = name;
        chipTag.SetActive(false);
        btnIcon.Clicked = onTap;
        btnIcon.enabled = onTap != null;
    }
}
