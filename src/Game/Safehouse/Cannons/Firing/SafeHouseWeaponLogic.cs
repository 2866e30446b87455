namespace KeepTheLamp;

/// <summary>
/// Base of the cannons' fighting on a defence night: again and again, a cannon looks for a zombie, turns to it and fires.
/// </summary>
public abstract class SafeHouseWeaponLogic : Component
{
    private const float OneFloorDown = 4.6f;

    /// <summary>How far below itself a bow can aim, in units.</summary>
    private const float BowReachDown = 2;

    /// <summary>The muzzles, from which the cannon fires in turn.</summary>
    public Transform[] firePosS = [];

    public ObjectTemplate? BulletTemplate, ShellTemplate, SparkTemplate, ExplodeTemplate;

    private readonly List<RayHit> right = [], left = [];
    private float sinceLastShot;

    protected SceneWeaponStuff cannon { get; private set; }
    protected int muzzleIndex { get; private set; }

    // The last target: its side, the zombie itself, and its place
    protected Vector2 direction { get; private set; }
    protected SceneObject? fireTarget { get; private set; }
    protected Vector2 aimedAt { get; private set; }

    protected static int checkLayer => Layers.Mask(GlobalConfig.LAYER_ACTOR);

    protected static bool IsFighting => GlobalConfig.IsDefenceNight && !GameVariable.SelectOutDfGame;

    protected AmmunitionInfo Row => cannon.weaponCfg;

    protected AmmuitionRange Range => Row.Range_Value[0];

    protected Splash splash => field ??= new Splash(Range.harmRange, Row.Range_Target, ExplodeTemplate);

    protected Vector2 Muzzle => firePosS[muzzleIndex].Position;

    protected override void OnCreate() => cannon = GetComponent<SceneWeaponStuff>()!;

    protected override void OnFrame()
    {
        if (!IsFighting) return;

        sinceLastShot += Time.Delta;
        if (sinceLastShot <= Row.AttackCD) return;

        sinceLastShot = 0;
        if (CheckCanFire()) PlayFire();
    }

    protected abstract void PlayFire();

    protected void SetPosIndex() => muzzleIndex = (muzzleIndex + 1) % firePosS.Length;

    /// <summary>The damage of one shot. This also takes the shell and counts the shot.</summary>
    protected HitInfoData GetHitInfoData()
    {
        var attack = cannon.weaponInfo.ShotDamage;
        cannon.weaponInfo.damage += attack;
        cannon.Bullet--;
        return new HitInfoData { attackValue = attack, attacker = SceneObject };
    }

    protected void DoShoot(Vector2 place) =>
        Launch<GunBullet>(place).ShootWithRange(direction, fireTarget, GetHitInfoData(), splash, aimedAt);

    protected T Launch<T>(Vector2 place) where T : Component => PoolMgr.Instance.GetObject(BulletTemplate, place)!.GetComponent<T>()!;

    protected void DoDumpShell(Vector2 place) => GunParts.ThrowShell(PoolMgr.Instance.GetObject(ShellTemplate, place), direction);

    protected void DoDumpSpark(Vector2 place) => HeldWeapon.Show(SparkTemplate, place, direction);

    protected void PlaySound(SoundManger.FX sound) => SoundManger.instance.PlayFX(sound, Transform.Position);

    private bool CheckCanFire()
    {
        if (cannon.Hp < 1 || cannon.Bullet < 1 || FindTarget() is not { } found) return false;

        (fireTarget, aimedAt) = (found, found.Transform.Position);
        direction = aimedAt.X > Transform.Position.X ? Vector2.UnitX : -Vector2.UnitX;
        cannon.Face(direction.X);
        return true;
    }

    private SceneObject? FindTarget() => FindAlongFloor(below: 0) ?? Row.Kind switch
    {
        CannonKind.Rocket => FindAlongFloor(OneFloorDown),
        CannonKind.Bow => FindInTheSky(),
        _ => null,
    };

    private SceneObject? FindAlongFloor(float below)
    {
        var origin = Transform.Position + new Vector2(0, cannon.box.offset.Y - below);
        Physics.CastRay(origin, Vector2.UnitX, Range.max, checkLayer, right);
        Physics.CastRay(origin, -Vector2.UnitX, Range.max, checkLayer, left);
        return Tools.Instance.GetTarget(right, left, Range.min);
    }

    private SceneObject? FindInTheSky()
    {
        Physics.CastCircle(Muzzle, Range.max, Vector2.UnitX, 0, checkLayer, right);
        return Tools.Instance.GetTarget(right, Muzzle, minRange: 0, BowReachDown);
    }
}
