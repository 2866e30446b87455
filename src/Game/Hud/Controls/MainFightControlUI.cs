namespace KeepTheLamp;

/// <summary>
/// The fire button with the picture of the weapon. On a defence night it also hands supplies to a cannon. Before the notice board of the
/// safe house, another button replaces it.
/// </summary>
public sealed class MainFightControlUI : Component
{
    private const float SecondsToLoadCannon = 0.5f;

    public Button rockerFire;
    public Image weaponIcon;
    public QBProgress wear;
    public Button houseUpgradeBtn;
    public Picture fistSprite;

    /// <summary>The hand of the power suit, which shoots beams.</summary>
    public Picture handGunSprite;

    private bool hasAttacked;
    private double lockedUntil;

    /// <summary>
    /// Whether each blow or shot needs a press of its own. Automatic guns fire while the button is held, and so do blows in the survival
    /// game.
    /// </summary>
    private static bool WantsAPressEachTime =>
        Tools.Instance.GetPlayerObjectHolder() is { CurrentCommand: not null, Weapon: { BurstShots: 0 } weapon }
        && (weapon.IsGun || GlobalConfig.IsStoryMode);

    protected override void OnCreate()
    {
        var listener = EventListen.GetEventListen(rockerFire.SceneObject);
        listener.onTouch += (_, isTouch, _) => HandlerFire(isTouch);
        listener.onDown += (_, _) => WarnOfSpentWeapon();
    }

    protected override void OnActive()
    {
        Listen(QuillBoxFacade.NOTIFY.On(NotifyConfig.PLAYER_VO_USE_WEAPON_CHANGE), ChangeWeaponIcon);
        Listen(DelegateMgr.Instance.updateOldWeaponInfo, ChangeWeaponIcon);
        Listen(DelegateMgr.Instance.onIronManPowerRefresh, ChangeWeaponIcon);
        Listen(DelegateMgr.Instance.playerUpdateEquipFinish, ChangeWeaponIcon);
        Listen(DelegateMgr.Instance.onUpdatePickUpItem, ChangeWeaponIcon);
        Listen(DelegateMgr.Instance.onNearCannonChange, ChangeWeaponIcon);
        Listen(DelegateMgr.Instance.changeWeapon, ChangeWeaponIcon);
        Listen(DelegateMgr.Instance.useWeapon, OnWear);
        Listen(DelegateMgr.Instance.upHeroAtrributesNotify, OnMending);
        Listen(DelegateMgr.Instance.updateInteraction, OnFuncChange);
    }

    protected override void OnStart() => ChangeWeaponIcon();

    protected override void OnInactive() => LetGo();

    private static void WarnOfSpentWeapon()
    {
        if (GlobalConfig.IsStoryMode && HeroMgr.Instance.WeaponInHand is { LeftUseTime: 0 })
            TipsMgr.Instance.OpenTips(QuillBoxFacade.I18N.GetText("GameSceneUI_WornOut"));

        // An empty gun clicks, and the number of its rounds jumps.
        if (Tools.Instance.GetPlayerObjectHolder() is not { CurrentCommand: not null, Weapon: { IsGun: true, IsLoaded: false } } hero)
            return;
        SoundManger.instance.PlayFX(SoundManger.FX.LightSwitch);
        HudMotion.Pop(hero.bulletIconPH);
    }

    private void HandlerFire(bool isTouch)
    {
        if (!isTouch) LetGo();
        else if (Time.Now < lockedUntil) return;
        else if (DFGameMgr.Instance.havePickUpItem) LoadCannon();
        else Fire();
    }

    private void LoadCannon()
    {
        DFGameMgr.Instance.HandOverSupplies();
        lockedUntil = Time.Now + SecondsToLoadCannon;
    }

    private void Fire()
    {
        if (hasAttacked && WantsAPressEachTime) return;
        GameVariable.IsTouchAttackBtn = true;
        // For scripts of updates: the game itself doesn't read it.
        GameVariable.IsSelectObject = false;
        if (Tools.Instance.GetPlayerObjectHolder() is not { BrainBD: not null } hero) return;
        if (!GameVariable.IsChangeWeaponFinish || !Tools.Instance.CheckIsAttackFinish(hero)) return;

        hasAttacked = true;
        hero.TurnToStick();
        hero.BrainBD.PushNewCommand(PlayerCommandArgBD.Attack(hero.FindEnemy()), resumesLater: false);
        DelegateMgr.Instance.pointDownFireButton.Send();
    }

    private void LetGo() => hasAttacked = GameVariable.IsTouchAttackBtn = false;

    private void OnWear(BagWeapon weapon) => ChangeWeaponIcon();

    private void OnMending(int _) => ChangeWeaponIcon();

    private void ChangeWeaponIcon()
    {
        if (GlobalConfig.IsStoryMode) ShowStoryWeapon();
        else ShowSurvivalWeapon();
    }

    private void ShowStoryWeapon()
    {
        var weapon = HeroMgr.Instance.WeaponInHand;
        Show(weapon != null ? ItemArt.Icon(weapon.config!.icon) : fistSprite, wearsOut: weapon != null);
        if (weapon != null) ShowWear(weapon.LeftUseTime, weapon.lastring);
    }

    private void Show(Picture? picture, bool wearsOut)
    {
        if (picture != weaponIcon.picture) HudMotion.Pop(weaponIcon.Transform);
        weaponIcon.picture = picture;
        wear.SceneObject.SetActive(wearsOut);
    }

    private void ShowSurvivalWeapon()
    {
        // A weapon that the tables don't know any more is taken away.
        if (Current.Player.WeaponInHand is { meta: null }) Current.Player.weaponList[Current.Player.selectWeaponIndex] = null;

        var (weapon, supply) = (Current.Player.WeaponInHand, DFGameMgr.Instance.WantedSupply);
        ShowButton();
        var picture = supply != null ? ItemArt.Icon(supply)
            : weapon != null ? Resources.Load<Picture>("Img/Item/" + weapon.metaID)
            : Current.Player.selectWeaponIndex < 0 && IronmanMgr.Instance.CheckCanPlayIronAtt() ? handGunSprite : fistSprite;
        Show(picture, wearsOut: weapon != null);
        if (weapon != null) ShowWear(weapon.durability, weapon.meta!.GetDurabilityByReformLv(weapon.reformLv));
    }

    private void ShowWear(int left, int most)
    {
        wear.Refresh(left, most);
        wear.progress!.color = WearBar.ColorOf((float)left / most);
    }

    private void OnFuncChange(bool show, InteractionKind kind, Action? action)
    {
        var offersUpgrade = show && kind == InteractionKind.HouseUpgrade;
        if (offersUpgrade)
        {
            houseUpgradeBtn.Clicked = action;
            LetGo();
        }
        houseUpgradeBtn.SceneObject.SetActive(offersUpgrade);
        if (DFGameMgr.Instance.havePickUpItem) ChangeWeaponIcon();
        else ShowButton();
    }

    // The hero can't attack while he carries supplies.
    private void ShowButton() => rockerFire.SceneObject.SetActive(
        DFGameMgr.Instance.havePickUpItem ? DFGameMgr.Instance.WantedSupply != null : !houseUpgradeBtn.SceneObject.IsActive);
}
