namespace KeepTheLamp;

/// <summary>
/// A hero on a stage, who stands there or shows the attack of his weapon again and again. He hits nothing and uses nothing up.
/// </summary>
public sealed class WeaponRevealCharactor : Component
{
    private const string Templates = "Prefab/Actor/Player/RevealCharacter_";
    private const float SecondsToFirstAttack = 1;
    private const float SecondsBetweenAttacks = 1.5f;
    private const int ShotsOfBurst = 3;
    private const float SecondsBetweenShots = 0.1f;

    public Transform weaponRigTrans;
    public SceneObject charactorLight;

    private Animator animator;
    private Outfit outfit;
    private bool isWeak;
    private MetaWeaponInfo? weaponMeta;
    private int reformLv;
    private SceneObject? weapon;

    public int charactorID { get; private set; }

    /// <summary>Makes a hero. For an unknown number it is the first one.</summary>
    public static WeaponRevealCharactor Create(int charactorID, Transform parent)
    {
        var template = QuillBoxFacade.RES!.GetRes<ObjectTemplate>(Invariant($"{Templates}{charactorID}"), logError: true);
        if (template == null && charactorID != GlobalConfig.CHARACTER_DAVID) return Create(GlobalConfig.CHARACTER_DAVID, parent);

        var hero = template!.Copy<WeaponRevealCharactor>(parent.SceneObject);
        hero.charactorID = charactorID;
        return hero;
    }

    public void SetCharactorLight(bool isOn) => charactorLight.SetActive(isOn);

    /// <summary>Sets the clothes; null for those that aren't worn.</summary>
    public void SetCloth(string? hatID, string? bodyID, string? bagID) => outfit.SetCloth(hatID, bodyID, bagID);

    /// <summary>Sets a weapon of the survival game, or bare hands with null. The hero stops attacking.</summary>
    public void SetWeaponOld(string? weaponId, int lv)
    {
        (weaponMeta, reformLv) = (MetaWeaponInfo.Of(string.IsNullOrEmpty(weaponId) ? GlobalConfig.WEAPON_HAND_META : weaponId), lv);
        Hold(Template(WeaponPart.Weapon));
    }

    /// <summary>Sets a weapon of the story mode, or bare hands with null. The hero only holds it.</summary>
    public void SetStoryWeapon(BagWeapon? held)
    {
        weaponMeta = null;
        var glow = GameValueConfig.Instance.GetWeaponEffectShowLv(held?.intensify ?? 0);
        Hold(held == null ? null : Tools.Instance.FindWeaponPart(held.id, WeaponPart.Weapon, glow));
    }

    public void SetIdleState(bool weak)
    {
        isWeak = weak;
        StopRoutines();
        animator.SetBool("isWeak", weak);
        animator.SetTrigger(nameof(AnimationConfig.TRIGGER.playIdelTrigger));
    }

    public void SetAttackState()
    {
        StopRoutines();
        Repeat(SecondsToFirstAttack, SecondsBetweenAttacks, PlayAttack);
    }

    public void OnReceiveAnimationEvent(AnimationConfig.EVENT happened)
    {
        if (happened != AnimationConfig.EVENT.TRIGERR_ATTACK || weaponMeta == null) return;

        if (weaponMeta.isShootBullet) StartRoutine(Fire());
        else DoCloseRangeWeaponEffect();
    }

    protected override void OnCreate()
    {
        animator = GetComponent<Animator>()!;
        outfit = new Outfit(SceneObject.Find("Skeleton")!);
    }

    private void Hold(ObjectTemplate? template)
    {
        weaponRigTrans.SceneObject.DestroyChildren();
        weapon = template?.Copy(weaponRigTrans.SceneObject);
        animator.SetInt("grip", (int)(weapon != null ? weapon.GetComponent<Grip>()!.kind : Grip.Kind.Fists));
        animator.SetInt("weaponType", (int)(weaponMeta?.weaponType ?? default));
        SetIdleState(isWeak);
    }

    private ObjectTemplate? Template(WeaponPart part) =>
        weaponMeta == null ? null : Tools.Instance.CreateWeaponOld(weaponMeta, part, reformLv);

    private void PlayAttack() => animator.SetTrigger(nameof(AnimationConfig.TRIGGER.playAttackTrigger));

    private IEnumerator<Wait> Fire()
    {
        var isAutomatic = SurvivalWeapon.IsAutomatic(weaponMeta!.Name);

        // In the next frame, since the gun is raised only in the frame of the event.
        yield return Wait.NextFrame;
        for (var left = isAutomatic ? ShotsOfBurst : 1; left > 0; left--)
        {
            DoShotLogic(isAutomatic);
            yield return Wait.Seconds(SecondsBetweenShots);
        }
    }

    private void DoShotLogic(bool scatters)
    {
        if (weapon == null || weapon.Find("sparkPH") is not { } muzzle) return;

        PlayAttackSound();
        if (weapon.Find("shellPH") is { } slot) GunParts.ThrowShell(Show(WeaponPart.Shell, slot.Transform.Position), Vector2.UnitX);
        PoolMgr.Instance.GetObject(Template(WeaponPart.Spark), Vector2.Zero, muzzle);
        var from = muzzle.Transform.Position + (scatters ? GunParts.Scatter() : Vector2.Zero);
        Show(WeaponPart.Bullet, from)?.GetComponent<GunBullet>()!.ShootInPreview();
    }

    private void DoCloseRangeWeaponEffect()
    {
        PlayAttackSound();
        Show(WeaponPart.Spark, Transform.Position);
    }

    /// <summary>Shows a part of the weapon's effect on the stage, so that it is destroyed together with the stage.</summary>
    private SceneObject? Show(WeaponPart part, Vector2 place) =>
        PoolMgr.Instance.GetObject(Template(part), Transform.Parent!.PointToLocal(place), SceneObject.Parent);

    /// <summary>Plays the sound at the place of the real hero, since the stage is too far away to be heard.</summary>
    private void PlayAttackSound() =>
        SoundManger.instance.PlayFXbyWeaponId(weaponMeta!.Name, Tools.Instance.GetPlayer()?.Position ?? default, isHit: false, metal: 0);
}
