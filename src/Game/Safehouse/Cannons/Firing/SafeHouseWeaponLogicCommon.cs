using static KeepTheLamp.SoundManger;

namespace KeepTheLamp;

/// <summary>
/// Cannons that fire single shots: balls, rockets, blows or needles. A shot that has begun is fired even if its target is gone.
/// </summary>
public sealed class SafeHouseWeaponLogicCommon : SafeHouseWeaponLogic
{
    // Seconds from the start of the animation to the shot
    private const float FuseBurns = 0.1f, SpringWindsUp = 0.25f, BowIsDrawn = 0.75f;

    private static readonly Vector2 chest = new(0, 1);

    protected override void PlayFire()
    {
        var muzzle = Muzzle;
        cannon.PlayAni(Row.Kind == CannonKind.Rocket && muzzleIndex == 1 ? SceneWeaponStuff.SecondAttack : SceneWeaponStuff.Attack);
        switch (Row.Kind)
        {
            case CannonKind.Gun:
                PlayShoot(muzzle);
                break;
            case CannonKind.Rocket:
                DoDumpSpark(muzzle);
                After(FuseBurns, () => DoShootRocket(muzzle));
                break;
            case CannonKind.Fist:
                After(SpringWindsUp, DoColdWeaponAttack);
                break;
            case CannonKind.Bow:
                cannon.SetArrowRotate(AngleFrom(muzzle));
                After(BowIsDrawn, () => DoShootArrow(muzzle));
                break;
        }
        SetPosIndex();
    }

    private void PlayShoot(Vector2 muzzle)
    {
        DoDumpShell(muzzle);
        DoDumpSpark(muzzle);
        DoShoot(muzzle);
        PlaySound(FX.Pao);
    }

    private void DoShootRocket(Vector2 muzzle)
    {
        Launch<RocketBullet>(muzzle).ShootWithRange(GetHitInfoData(), splash, aimedAt, Range.min, Range.max);
        PlaySound(FX.Rocket);
    }

    private void DoShootArrow(Vector2 muzzle)
    {
        Launch<ArrowBullet>(muzzle).ShootWithRange(AngleFrom(muzzle), fireTarget, GetHitInfoData(), muzzle, splash, aimedAt);
        PlaySound(FX.Arrow);
    }

    private void DoColdWeaponAttack()
    {
        var (hit, force) = (GetHitInfoData(), direction * Row.Tybe_Value);
        if (fireTarget != null)
        {
            fireTarget.GetComponent<IAttackableObject>()?.OnReceiveHitInfo(hit);
            fireTarget.GetComponent<Body>()?.AddImpulse(force);
            Tools.Instance.HitAround(Row.Range_Target, Range.harmRange, fireTarget, checkLayer, hit, force, FX.Fist, FX.Fist1, 1);
        }
        else Tools.Instance.HitAround(Row.Range_Target, Range.harmRange, aimedAt, checkLayer, hit, force);
        splash.Show(aimedAt + chest);
    }

    /// <summary>The angle from the muzzle to the target. A bow never points downwards.</summary>
    private float AngleFrom(Vector2 muzzle)
    {
        var way = aimedAt - muzzle;
        return way.Y > 0 ? float.RadiansToDegrees(MathF.Atan2(way.Y, way.X)) : way.X < 0 ? 180 : 0;
    }
}
