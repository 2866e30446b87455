namespace KeepTheLamp;

/// <summary>The tile of a platform on the house screen: its cannon, or the level of the house at which the platform is built.</summary>
public sealed class HouseCannonInfo : Component
{
    private static readonly Color faint = Color.Parse("#ffffff48");

    public int platformId;
    public Text titleTxt, nameTxt;
    public Image picture;
    public Color usualColor, lockedColor;

    public void RefreshView()
    {
        var (table, texts) = (DefendConfig.Instance, LanguageConfig.Instance);
        titleTxt.text = nameTxt.text = "";
        if (table.GetWeaponPlatformInfoById(platformId) is not { } platform) return;

        var isLocked = DFGameMgr.Instance.GetCurrentSafeInfo()!.house < platform.houseLv;
        var cannon = isLocked ? null : table.GetAmmunitionInfoByID(DFServerDataMgr.Instance.GetWeaponId(platformId));
        picture.picture = cannon != null ? CannonArt.Picture(cannon) : ItemArt.At(isLocked ? "Img/Symbol/lock" : "Img/Cannon/Cannon02");
        picture.color = cannon != null ? Color.White : faint;
        titleTxt.text = platform.name;
        nameTxt.color = isLocked ? lockedColor : usualColor;
        nameTxt.text = isLocked
            ? string.Format(texts.GetUIStr("SafeInfoUI11"), table.GetSafeZoneInfoByModLv(platform.houseLv)!.level)
            : cannon?.name ?? texts.GetUIStr("SafeInfoUI12");
    }

    protected override void OnActive()
    {
        Listen(QuillBoxFacade.NOTIFY.On(NotifyConfig.SAFE_HOUSE_UPGRADE), RefreshView);
        Listen(DelegateMgr.Instance.onCannonInfoUpdate, OnCannonUpDateRet);
        RefreshView();
    }

    private void OnCannonUpDateRet(int indexId)
    {
        if (indexId == platformId) RefreshView();
    }
}
