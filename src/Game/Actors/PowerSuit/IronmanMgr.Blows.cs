using static KeepTheLamp.SoundManger;

namespace KeepTheLamp;

// The suit's own attacks, without a weapon: three blows in turn. Two suits shoot beams; the heavy one uses its fists, and its third blow is
// a jump.
public sealed partial class IronmanMgr
{
    /// <summary>The numbers of the animations. Those of the blows are 0 to 2.</summary>
    public const int NoClip = -1, LeapClip = 3;

    private const int Blows = 3, LastBlow = 2;
    private const string HeavySuit = "MK44";
    private const string LandingEffect = "Prefab/Actor/Weapon/Common/HitFX/Hit_dazhilao_3";

    private const string StepBackEffect = "Effect/Prefabs/UITX_houtuitx";
    private const float CrouchSeconds = 0.4f, FlightSeconds = 0.45f;
    private const float LeapUp = 9, LeapAhead = 6, LandsInFront = 1.5f;
    private const float Push = 5, SlideSeconds = 0.1f;

    private double lastHitTime;

    /// <summary>The number of the next blow.</summary>
    public int CurHitTime { get; private set => field = value % Blows; }

    private MKInfo Suit => GetCurMKInfo()!;

    /// <summary>Begins a blow. After a pause, the first one comes again.</summary>
    /// <returns>The number of the animation.</returns>
    public int PlayAttackEffect(PlayerObjectHolder hero)
    {
        if (Time.Now - lastHitTime > Suit.atkCD3) CurHitTime = 0;
        lastHitTime = Time.Now;

        var isHeavy = Suit.ID == HeavySuit;
        var isLeap = isHeavy && CurHitTime == LastBlow;
        // The sounds of the three blows follow each other in the list.
        instance.PlayFX((isHeavy ? FX.MK44_atk01 : FX.MK85_atk01) + CurHitTime);
        var glow = OfThisBlow(Suit.atk1, Suit.atk2, Suit.atk3);
        hero.StartRoutine(isLeap ? Leap(hero, glow) : Glow(hero, glow, Suit.hitDalay[CurHitTime], Offset(Suit.attOffset, CurHitTime)));
        return isLeap ? LeapClip : CurHitTime;
    }

    /// <summary>Carries out the blow. It costs power even if it hits nothing.</summary>
    public void PlayBulletEffect(PlayerObjectHolder hero, SceneObject? target, HitInfoData hitInfo)
    {
        hitInfo.attackValue = Utile.RoundToInt((hitInfo.attackValue + Suit.ATK) * Suit.ATK_factor[CurHitTime]);
        hitInfo.weaponID = Suit.ID;
        var impact = OfThisBlow(Suit.Hit1, Suit.Hit2, Suit.Hit3);
        var hand = hero.weaponRigTrans.Position + Ahead(hero, Offset(Suit.bulletOffset, CurHitTime));

        if (GeneralUtils.QBCloneFromPool(OfThisBlow(Suit.atk_bullet1, Suit.atk_bullet2, Suit.atk_bullet3), hand) is { } beam)
        {
            var end = hero.Transform.Position + hero.Facing * hero.FreeWay(hero.Facing, Suit.ATK_range);
            beam.GetComponent<LaserBullet>()!.Shoot(target, hitInfo, impact, hero.Facing.X, end.X);
        }
        else if (target != null)
        {
            HeldWeapon.Show(impact, target.Transform.Position with { Y = hand.Y }, hero.Facing);
            if (target.GetComponent<ActorBTObjectHolderBasic>() is { } victim) Shove(victim, hero.Facing * Push);
            target.GetComponent<IAttackableObject>()?.OnReceiveHitInfo(hitInfo);
        }

        if (CurHitTime == LastBlow) Recoil(hero);
        VoManger.instance.ironManVo.GetPowerVoByCharactor(GetCurIronIndex())!.SubPower(Suit.Power_expend[CurHitTime]);
        CurHitTime++;
    }

    private static ObjectTemplate? Load(string path) => path.Length > 0 ? Resources.Load<ObjectTemplate>(path) : null;

    private static Vector2 Offset(XY[] offsets, int index = 0) =>
        index < offsets.Length ? new(offsets[index].x, offsets[index].y) : default;

    private static Vector2 Ahead(PlayerObjectHolder hero, Vector2 offset) => offset with { X = offset.X * hero.Facing.X };

    private static void Shove(ActorBTObjectHolderBasic actor, Vector2 impulse, float seconds = SlideSeconds)
    {
        actor.rigid2D.Velocity = Vector2.Zero;
        actor.rigid2D.AddImpulse(impulse);
        actor.SetOffPhysicControlTime(seconds);
    }

    private static IEnumerator<Wait> Glow(PlayerObjectHolder hero, ObjectTemplate? effect, float delay, Vector2 offset)
    {
        if (delay > 0) yield return Wait.Seconds(delay);
        PoolMgr.Instance.GetObject(effect, offset, hero.weaponRigTrans.SceneObject);
    }

    private static IEnumerator<Wait> Leap(PlayerObjectHolder hero, ObjectTemplate? takeOff)
    {
        yield return Wait.Seconds(CrouchSeconds);

        // The hero lands in front of the enemy, at the moment of the blow.
        var target = hero.CurrentCommand?.currentAttackTarget;
        var gap = target != null ? Math.Abs(target.Transform.Position.X - hero.Transform.Position.X) - LandsInFront : float.MaxValue;
        var usualWeight = hero.rigid2D.gravityScale;
        // Such a weight brings him back to the floor after exactly this time.
        hero.rigid2D.gravityScale = 2 * LeapUp / FlightSeconds / Physics.Gravity;
        HeldWeapon.Show(takeOff, hero.Transform.Position, hero.Facing);
        Shove(hero, Ahead(hero, new Vector2(Math.Clamp(gap / FlightSeconds, 0, LeapAhead), LeapUp)), FlightSeconds);
        yield return Wait.Seconds(FlightSeconds);

        hero.rigid2D.gravityScale = usualWeight;
        GeneralUtils.QBCloneFromPool(Load(LandingEffect), hero.Transform.Position + hero.Facing * LandsInFront);
    }

    private ObjectTemplate? OfThisBlow(params ReadOnlySpan<string> paths) => Load(paths[CurHitTime]);

    /// <summary>Shows the puff behind his back ("penshe" in the table), and dust at his feet as he slides back ("houtui").</summary>
    private void Recoil(PlayerObjectHolder hero)
    {
        PoolMgr.Instance.GetObject(Load(Suit.pensheEffect), Offset(Suit.penshe), hero.bodyTrans1.SceneObject);
        if (Suit.recoil <= 0) return;

        Shove(hero, -hero.Facing * Suit.recoil);
        HeldWeapon.Show(Load(StepBackEffect), hero.Transform.Position + Ahead(hero, Offset(Suit.houtui)), hero.Facing);
    }
}
