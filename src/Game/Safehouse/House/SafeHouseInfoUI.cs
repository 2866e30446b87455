using System.Globalization;

namespace KeepTheLamp;

/// <summary>The house screen, with the house, its workshops and its cannons.</summary>
public sealed class SafeHouseInfoUI : BaseUI
{
    public Button closeBtn;
    public Image houseImg;

    /// <summary>The pictures of the houses, from the second one on.</summary>
    public List<Picture> houseSprites = [];

    public Text nameTxt;
    public Text lvTxt;
    public Text durabilityTxt;
    public Text atkTxt;

    protected override void AddUIEvent() => AddBtnEvent(closeBtn, Close);

    protected override void OnActive()
    {
        base.OnActive();
        Listen(QuillBoxFacade.NOTIFY.On(NotifyConfig.SAFE_HOUSE_UPGRADE), Refresh);
        Refresh();
    }

    private void Refresh()
    {
        if (DFGameMgr.Instance.GetCurrentSafeInfo() is not { house: >= HouseMapStuff.FirstHouse } row) return;

        lvTxt.text = row.level.ToString(CultureInfo.InvariantCulture);
        nameTxt.text = row.name;
        houseImg.picture = houseSprites[row.house - HouseMapStuff.FirstHouse];
        durabilityTxt.text = row.TotalHP(row.workShopCount).ToString(CultureInfo.InvariantCulture);
        atkTxt.text = row.ATK.ToString(CultureInfo.InvariantCulture);
    }
}
