using System.Globalization;

namespace KeepTheLamp;

/// <summary>An item of the survival game with its count, in the frame of its quality.</summary>
public sealed class ItemIcon : Component
{
    public Image bg;
    public Image icon;
    public Text label;

    /// <summary>The plus sign of an empty slot.</summary>
    public SceneObject? symbolPlus;

    private static readonly Dictionary<int, string> moneyItems = new()
    {
        [MoneyType.Diamonds] = GlobalConfig.DIAMOND_META_ID,
        [MoneyType.Coins] = GlobalConfig.COINS_META_ID,
        [MoneyType.Prestige] = GlobalConfig.PRESTIGE_META_ID,
    };

    private Picture? frameOfTemplate;
    private string shownID = "";

    public void DisplayAsInventoryIcon(string metaID, int num, int reformLv)
    {
        SetIconByMetaID(metaID);
        SetItemNum(num);
        ShowPlus(false);
        SetQualityInBagById(metaID, reformLv);
    }

    /// <summary>Shows a slot of the hero. An empty one has a plus sign.</summary>
    public void DisplayAsEquipmentIcon(string? metaID, int reformLv)
    {
        SetAsEmpty();
        if (metaID == null)
        {
            ShowPlus(true);
            return;
        }
        SetIconByMetaID(metaID);
        SetQualityInBagById(metaID, reformLv);
    }

    public void DisplayAsWeaponIcon(string? metaID, int reformLv) => DisplayAsEquipmentIcon(metaID, reformLv);

    public void DisplayAsUseableIcon(ItemVo? vo)
    {
        if (vo == null) DisplayAsEquipmentIcon(null, 0);
        else DisplayAsInventoryIcon(vo.metaID, vo.num, 0);
    }

    public void DisplayAsItemCostIcon(string metaID, int haveNum, int needNum)
    {
        SetIconByMetaID(metaID);
        SetItemNumWithCostForamt(haveNum, needNum, showSubColor: true);
        ShowPlus(false);
    }

    /// <param name="moneyType">A <see cref="MoneyType"/>.</param>
    public void DisplayAsMoneyIcon(int moneyType, int count)
    {
        if (!moneyItems.TryGetValue(moneyType, out var item)) return;

        DisplayAsInventoryIcon(item, count, 0);
        SetClickDetail(item, 0);
    }

    /// <summary>Makes a tap open the description of an item. It replaces any other action that code has set.</summary>
    public void SetClickDetail(string metaID, int reformLv)
    {
        bg.isTouchable = true;
        var button = bg.GetComponent<Button>() ?? bg.SceneObject.AddComponent<Button>();
        button.Clicked = () => ShowDetail(metaID, reformLv);
    }

    public void OnClickPopCanNotUseItemInfoDialog()
    {
        if (shownID != "") ShowDetail(shownID, 0);
    }

    /// <summary>Hides the number of things that don't stack, such as weapons, since it is always 1.</summary>
    public void HideCountOfSinglePiece(ItemVo item) => label.SceneObject.SetActive(item.meta is { stack: > 1 });

    public void Bounce()
    {
        icon.Transform.KillTweens();
        icon.Transform.LocalScale = new Vector2(0.4f);
        icon.Transform.TweenScale(1, seconds: 0.3f).Ease(Ease.OutBack).Unscaled();
    }

    public void SetAsEmpty()
    {
        SetIconByMetaID("");
        label.SceneObject.SetActive(false);
        ShowPlus(false);
        ClearQualityBg();
    }

    public void SetIconByMetaID(string metaID)
    {
        if (metaID != shownID) icon.picture = ItemArt.Icon(metaID);
        shownID = metaID;
        icon.SceneObject.SetActive(metaID != "");
    }

    /// <summary>Shows any picture, for things that are no items.</summary>
    public void SetIconByPath(string path)
    {
        icon.SceneObject.SetActive(true);
        (icon.picture, shownID) = (ItemArt.At(path), "");
        label.SceneObject.SetActive(false);
    }

    public void SetItemNum(int num) => ShowLabel(num.ToString(CultureInfo.InvariantCulture));

    /// <param name="showSubColor">Whether the number is red when there is too little.</param>
    public void SetItemNumWithCostForamt(int haveNum, int needNum, bool showSubColor)
    {
        var have = haveNum.ToString(CultureInfo.InvariantCulture);
        if (showSubColor && haveNum < needNum) have = $"<color=red>{have}</color>";
        ShowLabel(Invariant($"{have}/{needNum}"));
    }

    /// <summary>Shows the frame of an item. Only rebuilt weapons have a special one.</summary>
    public void SetQualityInBagById(string metaID, int reformLv) => SetQualityBg(ItemArt.QualityOf(metaID, reformLv), reformLv);

    /// <param name="quality">The quality; 0 for the frame of the template.</param>
    public void SetQualityBg(int quality, int reformLv)
    {
        frameOfTemplate ??= bg.picture;
        bg.picture = quality == 0 ? frameOfTemplate : Tools.Instance.GetItemBgByQuality(quality, reformLv);
    }

    public void ClearQualityBg() => SetQualityBg(quality: 0, reformLv: 0);

    private static void ShowDetail(string metaID, int reformLv) => UIMgr.Instance.Open<ItemDetailUI>().SetOldModId(metaID, 1, reformLv);

    private void ShowLabel(string text)
    {
        label.SceneObject.SetActive(true);
        label.text = text;
    }

    private void ShowPlus(bool isShown)
    {
        if (symbolPlus != null) symbolPlus.SetActive(isShown);
    }
}
