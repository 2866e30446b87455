using static KeepTheLamp.SoundManger;

namespace KeepTheLamp;

/// <summary>A cannon on its platform: its health, its shells, its animations and the zombies that attack it.</summary>
public sealed partial class SceneWeaponStuff : Component, IAttackableObject
{
    // The values of the signal updateWeaponInfo
    public const int HealthChanged = 1, BulletsChanged = 2;

    // Its animations
    public const string Idle = "idle", Attack = "attack", Die = "die", SecondAttack = "attack01";

    private const float SecondsOfTinkering = 1.6f;
    private const float SecondsToAim = 0.3f;
    private const float BowAtRest = 45;
    private const int SplintersOfAHit = 4;

    public BoxCollider box;
    public Transform look;
    public SceneObject broken;
    public Particles splinters;

    /// <summary>The visible rockets in the tubes of a rocket launcher.</summary>
    public SceneObject[] rocketBones = [];

    /// <summary>The part of a bow that turns to aim. Other cannons turn as a whole.</summary>
    public Transform? arrowBone;

    private Animator animator;
    private CannonInfoItem? cannonInfoItem;
    private string lastShot = "";
    private int hp;
    private int bullet;
    private bool isHeroNear;

    public DFWeaponData weaponInfo { get; private set; }

    public AmmunitionInfo weaponCfg => weaponInfo.config;

    public int weaponIndex => weaponInfo.id;

    public int platformId => weaponInfo.index;

    /// <summary>The numbers of the zombies that attack it.</summary>
    public HashSet<int> AttackerList { get; } = [];

    public SceneObject target => SceneObject;

    public int Hp
    {
        get => hp;
        set
        {
            if (GameVariable.SelectOutDfGame) return;

            hp = Math.Max(value, 0);
            Tell(HealthChanged);
        }
    }

    public int Bullet
    {
        get => bullet;
        set
        {
            if (GameVariable.SelectOutDfGame) return;

            bullet = Math.Max(value, 0);
            Tell(BulletsChanged);
        }
    }

    public float HealthShare => weaponInfo.HP > 0 ? (float)hp / weaponInfo.HP : 0;

    public float BulletShare => weaponInfo.maxBullet > 0 ? (float)bullet / weaponInfo.maxBullet : 0;

    public bool IsPanelShown => cannonInfoItem != null && (cannonInfoItem.UpgradeObj.IsActive || cannonInfoItem.InGameObj.IsActive);

    /// <summary>Shows the effect of building: dust, sparks and the noise of tools.</summary>
    public static void ShowTinkering(SceneObject place)
    {
        var effect = Resources.Load<ObjectTemplate>("Effect/Prefabs/paotai_shengji")!.Copy(place, Vector2.Zero);
        effect.TweenNothing(SecondsOfTinkering).Then(effect.Destroy);
        SoundManger.instance.PlayFX(FX.PaoUp);
    }

    /// <summary>Always false, since a broken cannon stays and can be repaired.</summary>
    public bool IsDead() => false;

    public bool CanAddAttacker(int guid) => AttackerList.Count < weaponCfg.Aggro || AttackerList.Contains(guid);

    public void SetWeaponInfo(DFWeaponData data)
    {
        (weaponInfo, hp, bullet) = (data, data.HP, data.maxBullet);
        var isOnTheLeft = platformId % 2 == 1;
        if (arrowBone != null) arrowBone.LocalAngle = isOnTheLeft ? 180 - BowAtRest : BowAtRest;
        Face(isOnTheLeft ? -1 : 1);
        Tell(BulletsChanged);
    }

    public void SetCannonInfoItem(CannonInfoItem panel) => cannonInfoItem = panel;

    /// <summary>Shows more on the panel while the hero is near, unless the camera is showing something else.</summary>
    public void SetInfoType(bool isNear)
    {
        isHeroNear = isNear;
        if (cannonInfoItem != null) cannonInfoItem.IsFar = !isNear || GameVariable.isOnCameraEffect;
    }

    public void OnReceiveHitInfo(HitInfoData hitInfo)
    {
        Hp -= hitInfo.attackValue;
        splinters.Emit(SplintersOfAHit);
        if (hp == 0 && box.enabled) SetBroken(true);
        SoundManger.instance.PlayFX(hp == 0 ? FX.BrokenDoor : FX.Hit_house, Transform.Position);
    }

    /// <param name="side">1 right, -1 left.</param>
    public void Face(float side)
    {
        if (arrowBone == null) Transform.LocalScale = new Vector2(side, 1);
    }

    /// <param name="angle">0 right, 90 up, 180 left.</param>
    public void SetArrowRotate(float angle) => arrowBone!.TweenAngle(angle, SecondsToAim);

    public void Bounce()
    {
        look.KillTweens();
        look.LocalScale = new Vector2(1.2f, 0.7f);
        look.TweenScale(1, seconds: 0.35f).Ease(Ease.OutBack);
    }

    public void PlayAni(string aniName)
    {
        animator.Play(aniName);
        broken.SetActive(aniName == Die);
        if (aniName is Attack or SecondAttack) lastShot = aniName;
    }

    protected override void OnCreate() => animator = look.GetComponent<Animator>()!;

    protected override void OnActive()
    {
        Listen(DelegateMgr.Instance.dFZombieDie, ZombiesDie);
        Listen(DelegateMgr.Instance.playCameraEffect, OnCameraEffect);
    }

    protected override void OnFrame()
    {
        if (rocketBones.Length > 0) ShowRockets();
    }

    /// <summary>Shows as many rockets as there are shells. The tube that fired last is filled last.</summary>
    private void ShowRockets()
    {
        var fired = lastShot == Attack ? 0 : 1;
        var isFiring = animator.StateName is Attack or SecondAttack;
        rocketBones[fired].SetActive(bullet > 1 && !isFiring);
        rocketBones[1 - fired].SetActive(bullet > 0);
    }

    private void SetBroken(bool isBroken)
    {
        box.enabled = !isBroken;
        if (isBroken) AttackerList.Clear();
        PlayAni(isBroken ? Die : Idle);
    }

    private void Tell(int change)
    {
        if (cannonInfoItem != null) cannonInfoItem.RefreshUI();
        DelegateMgr.Instance.updateWeaponInfo.Send(platformId, change);
    }

    private void ZombiesDie(int guid) => AttackerList.Remove(guid);

    private void OnCameraEffect(bool isPlay) => SetInfoType(isHeroNear);
}
