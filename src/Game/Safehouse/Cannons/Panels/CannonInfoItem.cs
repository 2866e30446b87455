namespace KeepTheLamp;

/// <summary>
/// The panel over a cannon. At home it has the buttons to improve or replace the cannon, except in a fight. On a defence night it shows
/// which supplies are missing.
/// </summary>
public sealed class CannonInfoItem : HUDBase
{
    public static readonly Vector2 AboveCannon = new(0, 2.5f);

    /// <summary>Half the size of the panel with its signs for shells and parts, in units of the scene.</summary>
    public static readonly Vector2 HalfSize = new(2.6f, 0.6f);

    public SceneObject UpgradeObj;
    public Text nameTxt;

    public SceneObject InGameObj;
    public Image healthBar, ammoBar;
    public Image bulletIcon;
    public Text bulletCount;

    /// <summary>
    /// The spare parts that the cannon needs, in the children "1" and "2". From afar only their pictures are shown, from near their numbers
    /// too.
    /// </summary>
    public SceneObject needSimple, needDetail;

    public SceneObject bulletDetail;
    public Image bulletDetailIcon;
    public Text bulletDetailCount;

    private const float SecondsBetweenLooks = 0.5f;

    private SafeHouseWeaponPlatform platform;
    private SceneWeaponStuff cannon;
    private int shownBullets = -1;

    public bool IsFar
    {
        get;
        set
        {
            if (field == value) return;

            field = value;
            RefreshUI();
        }
    } = true;

    public void SetWeaponPlatForm(SafeHouseWeaponPlatform shown)
    {
        (platform, cannon) = (shown, shown.weaponStuff!);
        SceneObject.SiblingIndex = 0;
        nameTxt.text = $"{cannon.weaponCfg.name}  {CannonArt.Level(cannon.weaponInfo.Level)}";
        bulletIcon.picture = bulletDetailIcon.picture = ItemArt.Icon(cannon.weaponCfg.Bullet);
        InitNeedItem(needSimple);
        InitNeedItem(needDetail);
        ShowRepairItemCounts();
        RefreshUI();
    }

    public void ShowRepairItemCounts()
    {
        foreach (var (part, slot) in cannon.weaponCfg.repair_item.Zip(Slots(needDetail)))
        {
            var have = cannon.HandedIn(part.id);
            slot.Find("num")!.GetComponent<Text>()!.text = $"{(have >= part.count ? CannonArt.InGreen(have) : have)}/{part.count}";
        }
    }

    public void RefreshUI()
    {
        var isNight = GlobalConfig.IsDefenceNight;
        var offersChanges = !isNight && !IsFar && !Home.IsUnderAttack;
        if (offersChanges && !UpgradeObj.IsActive) ButtonEvents.Play(SoundManger.FX.GUI_open);
        UpgradeObj.SetActive(offersChanges);
        InGameObj.SetActive(isNight);

        (healthBar.fillAmount, ammoBar.fillAmount) = (cannon.HealthShare, cannon.BulletShare);
        needSimple.SetActive(cannon.NeedsRepair && IsFar);
        needDetail.SetActive(cannon.NeedsRepair && !IsFar);
        bulletDetail.SetActive(!cannon.NeedsRepair && cannon.NeedsBullets);
        bulletDetailCount.SceneObject.SetActive(!IsFar);
        if (shownBullets == cannon.Bullet) return;

        shownBullets = cannon.Bullet;
        bulletCount.text = bulletDetailCount.text = $"{shownBullets}";
    }

    public void OnClickUpgradeBtn()
    {
        ButtonEvents.Play(SoundManger.FX.GUI_Click);
        UIMgr.Instance.Open<CannonUpgradeUI>().SetIndexId(platform.index);
    }

    public void OnClickChangeBtn()
    {
        ButtonEvents.Play(SoundManger.FX.GUI_Click);
        UIMgr.Instance.Open<CannonBuildUI>().SetBuildPlatform(platform);
    }

    protected override void OnActive() => Repeat(SecondsBetweenLooks, SecondsBetweenLooks, LookForEnemies);

    private void LookForEnemies()
    {
        if (GlobalConfig.IsSurvival && !IsFar) RefreshUI();
    }

    private static SceneObject[] Slots(SceneObject needs) => [needs.Find("1")!, needs.Find("2")!];

    private void InitNeedItem(SceneObject needs)
    {
        foreach (var (place, slot) in Slots(needs).Index())
        {
            var part = cannon.weaponCfg.repair_item.ElementAtOrDefault(place);
            slot.SetActive(part != null);
            if (part != null) slot.GetComponent<Image>()!.picture = ItemArt.Icon(part.id);
        }
    }
}
