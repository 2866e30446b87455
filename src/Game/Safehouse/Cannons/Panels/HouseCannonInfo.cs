namespace KeepTheLamp;

/// <summary>A line about one platform: what stands on it, or from which level on the house has it.</summary>
public sealed class HouseCannonInfo : Component
{
    public int platformId;
    public Text titleTxt, nameTxt;
    public Color usualColor, lockedColor;

    public void RefreshView()
    {
        var (table, texts) = (DefendConfig.Instance, LanguageConfig.Instance);
        titleTxt.text = nameTxt.text = "";
        if (table.GetWeaponPlatformInfoById(platformId) is not { } platform) return;

        var isLocked = DFGameMgr.Instance.GetCurrentSafeInfo()!.house < platform.houseLv;
        titleTxt.text = platform.name;
        nameTxt.color = isLocked ? lockedColor : usualColor;
        nameTxt.text = isLocked
            ? string.Format(texts.GetUIStr("SafeInfoUI11"), table.GetSafeZoneInfoByModLv(platform.houseLv)!.level)
            : table.GetAmmunitionInfoByID(DFServerDataMgr.Instance.GetWeaponId(platformId))?.name ?? texts.GetUIStr("SafeInfoUI12");
    }

    protected override void OnActive()
    {
        QuillBoxFacade.NOTIFY.AddListener(NotifyConfig.SAFE_HOUSE_UPGRADE, RefreshView);
        DelegateMgr.Instance.onCannonInfoUpdate += OnCannonUpDateRet;
        RefreshView();
    }

    protected override void OnInactive()
    {
        QuillBoxFacade.NOTIFY.RemoveListener(NotifyConfig.SAFE_HOUSE_UPGRADE, RefreshView);
        DelegateMgr.Instance.onCannonInfoUpdate -= OnCannonUpDateRet;
    }

    private void OnCannonUpDateRet(int indexId)
    {
        if (indexId == platformId) RefreshView();
    }
}
