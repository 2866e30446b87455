namespace KeepTheLamp;

/// <summary>The sign at the edge of the screen for a cannon that is out of sight, with its health, its shells and its direction.</summary>
public sealed class WeaponNotifyView : Component
{
    // Rows of the table "Other"
    private const int Low = 11, Critical = 12;

    /// <summary>The number of the platform.</summary>
    public int index;

    public SceneObject root;
    public Image icon, bulletIcon;
    public Image hpImg, bulletImg;
    public Image arrow;

    /// <summary>The glow while health or shells run out.</summary>
    public Image effect;

    public Color usualColor, lowColor, alarmColor;

    private SceneWeaponStuff? weaponStuff;
    private bool hasToldOfDamage, hasToldOfBullets;

    protected override void OnActive()
    {
        root.SetActive(false);
        Listen(DelegateMgr.Instance.updateWeaponInfo, OnCannonChanged);
    }

    protected override void OnLateFrame()
    {
        if (weaponStuff == null) FindCannon();
        if (weaponStuff == null || Camera.Main is not { } camera) return;

        // Shown until the whole panel over the cannon is in view, since the warning may be in the part that is cut off.
        var place = weaponStuff.Transform.Position + CannonInfoItem.AboveCannon;
        root.SetActive(!camera.View.Contains(place - CannonInfoItem.HalfSize) || !camera.View.Contains(place + CannonInfoItem.HalfSize));
        if (!root.IsActive) return;

        var way = Canvases.SceneToLocal(SceneObject.Rect, place);
        arrow.Transform.LocalAngle = float.RadiansToDegrees(MathF.Atan2(-way.X, way.Y));
    }

    private static float Setting(int row) => OtherConfig.Instance.GetOtherInfo(row)!.value;

    private void FindCannon()
    {
        var platform = DFGameMgr.Instance.PlatForms.GetValueOrDefault(index);
        if (platform == null) return;

        weaponStuff = platform.GetComponent<SafeHouseWeaponPlatform>()!.weaponStuff;
        if (weaponStuff == null) return;

        icon.picture = CannonArt.SmallPicture(weaponStuff.weaponIndex);
        bulletIcon.picture = ItemArt.Icon(weaponStuff.weaponCfg.Bullet);
        Show(weaponStuff);
    }

    private void OnCannonChanged(int id, int updateType)
    {
        if (id == index && weaponStuff != null) Show(weaponStuff);
    }

    private void Show(SceneWeaponStuff cannon)
    {
        var (health, bullets) = (cannon.HealthShare, cannon.BulletShare);
        (hpImg.fillAmount, bulletImg.fillAmount) = (health, bullets);
        hpImg.color = arrow.color = cannon.NeedsRepair ? alarmColor : usualColor;

        var least = Math.Min(health, bullets);
        effect.SceneObject.SetActive(least < Setting(Low));
        effect.color = least < Setting(Critical) ? alarmColor : lowColor;

        TellOnce(ref hasToldOfDamage, isGone: health == 0, isWell: !cannon.NeedsRepair, "DefendSceneUI_CannonBroken", "Red");
        TellOnce(ref hasToldOfBullets, isGone: bullets == 0, isWell: !cannon.NeedsBullets, "DefendSceneUI_CannonEmpty", "Yellow");
    }

    /// <summary>Announces a problem once. It is announced again only after the cannon has been well in between.</summary>
    private void TellOnce(ref bool hasTold, bool isGone, bool isWell, string trouble, string font)
    {
        if (isGone && !hasTold)
            TipsMgr.Instance.OpenArtTips($"{QuillBoxFacade.I18N.GetText(trouble)} · {DefendConfig.Instance.GetWeaponPlatformInfoById(index)!.name}", font);
        hasTold = isGone || (hasTold && !isWell);
    }
}
