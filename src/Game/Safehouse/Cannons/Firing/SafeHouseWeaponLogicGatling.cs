namespace KeepTheLamp;

/// <summary>Fires in bursts, all at one target. The wait for the next burst begins after the last shot.</summary>
public sealed class SafeHouseWeaponLogicGatling : SafeHouseWeaponLogic
{
    private const float BulletFireRate = 0.02f;
    private const float Scatter = 0.15f;

    /// <summary>Turns the barrels.</summary>
    public Animator mAnimator;

    public Transform mShellPos;

    private int shotsLeft;
    private float FireRateCD;

    protected override void OnFrame()
    {
        if (shotsLeft == 0) base.OnFrame();

        FireRateCD += Time.Delta;
        if (shotsLeft > 0 && FireRateCD >= BulletFireRate) PlayShoot();
    }

    protected override void PlayFire()
    {
        shotsLeft = Row.Tybe_Value;
        DoDumpSpark(Muzzle);
        PlaySound(SoundManger.FX.Gatling);
        mAnimator.SetTrigger("run");
        cannon.PlayAni(SceneWeaponStuff.Attack);
    }

    private void PlayShoot()
    {
        FireRateCD = 0;
        DoDumpShell(mShellPos.Position);
        DoShoot(Muzzle + new Vector2(0, Dice.Range(-Scatter, Scatter)));
        SetPosIndex();
        if (--shotsLeft == 0) mAnimator.SetTrigger("stop");
    }
}
