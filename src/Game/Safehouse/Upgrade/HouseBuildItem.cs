namespace KeepTheLamp;

/// <summary>The card of one level of the house.</summary>
public sealed class HouseBuildItem : Component
{
    public Image weaponImg;
    public Text nameTxt;
    public Text descTxt;
    public HousePrice price;

    public void Refresh(string metaID)
    {
        var level = DefendConfig.Instance.GetSafeZoneInfoByID(metaID)!;
        weaponImg.picture = Resources.Load<Picture>($"{GlobalConfig.HOUSE_IMG_PATH}/{metaID}");
        nameTxt.text = level.name;
        descTxt.text = LanguageConfig.Instance.GetUIStr(level.house_Des);
        price.Show(level);
    }
}
