using System.Globalization;

namespace KeepTheLamp;

/// <summary>An item of the survival game with its count, in the frame of its quality.</summary>
public sealed class ItemIcon : Component
{
    public Image bg;
    public Image icon;
    public Text label;

    /// <summary>Asks the player to fill an empty slot.</summary>
    public SceneObject? symbolPlus;

    private static readonly Dictionary<int, string> moneyItems = new() { [1] = "Item7002", [2] = "Item7001", [3] = "Item7020" };

    private Picture? originSprite;

    public void DisplayAsInventoryIcon(string metaID, int num, int reformLv)
    {
        SetIconByMetaID(metaID);
        SetItemNum(num);
        ShowPlus(false);
        SetQualityInBagById(metaID, reformLv);
    }

    /// <summary>What is worn; a slot without anything in it invites to fill it.</summary>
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

    /// <param name="moneyType">1 diamonds, 2 coins, 3 prestige.</param>
    public void DisplayAsMoneyIcon(int moneyType, int count)
    {
        if (moneyItems.TryGetValue(moneyType, out var item)) DisplayAsInventoryIcon(item, count, 0);
    }

    public void SetAsEmpty()
    {
        icon.SceneObject.SetActive(false);
        label.SceneObject.SetActive(false);
        ShowPlus(false);
        ClearQualityBg();
    }

    public void SetIconByMetaID(string metaID)
    {
        icon.SceneObject.SetActive(metaID != "");
        if (metaID != "") icon.picture = PictureAt("Img/Item/" + metaID);
    }

    /// <summary>For what is no item.</summary>
    public void SetIconByPath(string path)
    {
        icon.SceneObject.SetActive(true);
        icon.picture = PictureAt(path);
        label.SceneObject.SetActive(false);
    }

    public void SetItemNum(int num) => ShowLabel(num.ToString(CultureInfo.InvariantCulture));

    /// <param name="showSubColor">Red where there is too little.</param>
    public void SetItemNumWithCostForamt(int haveNum, int needNum, bool showSubColor)
    {
        var have = haveNum.ToString(CultureInfo.InvariantCulture);
        if (showSubColor && haveNum < needNum) have = $"<color=red>{have}</color>";
        ShowLabel(string.Create(CultureInfo.InvariantCulture, $"{have}/{needNum}"));
    }

    /// <summary>Only a weapon that was rebuilt has a frame of its own.</summary>
    public void SetQualityInBagById(string metaID, int reformLv)
    {
        var reform = reformLv < 1 ? null : ReformConfig.Instance.GetArmReformInfoByMetaId(metaID);
        SetQualityBg(reform == null ? 0 : Math.Max(0, reform.quality - 1), reformLv);
    }

    /// <param name="quality">0 for the frame of the template.</param>
    public void SetQualityBg(int quality, int reformLv)
    {
        originSprite ??= bg.picture;
        bg.picture = quality == 0 ? originSprite : Tools.Instance.GetItemBgByQuality(quality, reformLv);
    }

    public void ClearQualityBg() => SetQualityBg(0, 0);

    private static Picture? PictureAt(string path) => QuillBoxFacade.RES?.GetRes<Picture>(path, logError: true);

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
