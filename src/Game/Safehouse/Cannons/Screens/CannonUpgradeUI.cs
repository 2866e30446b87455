namespace KeepTheLamp;

/// <summary>The screen that raises a cannon to its next level, with the new values and the price.</summary>
public sealed class CannonUpgradeUI : BaseUI
{
    public Image weaponImg;
    public Text nameTxt, descTxt, lvTxt;
    public CannonValues values;
    public CannonPrice price;

    private int index;

    /// <param name="platform">The number of a platform with a cannon on it.</param>
    public void SetIndexId(int platform)
    {
        index = platform;
        var cannon = DefendConfig.Instance.GetAmmunitionInfoByID(DFServerDataMgr.Instance.GetWeaponId(index))!;
        var level = DFServerDataMgr.Instance.GetWeaponLv(index);
        weaponImg.picture = CannonArt.Picture(cannon);
        (nameTxt.text, descTxt.text, lvTxt.text) = (cannon.name, CannonArt.Description(cannon), CannonArt.Level(level));
        values.Show(cannon, level);
        price.Show(cannon.PriceToUpgrade(level));
    }

    public void OnClickUpgrade()
    {
        DFServerDataMgr.Instance.CannonUpgradeReq(index);
        Close();
    }
}
