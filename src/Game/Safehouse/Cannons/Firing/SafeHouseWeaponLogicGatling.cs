namespace KeepTheLamp;

/// <summary>The machine gun, which fires bursts, each at one target. The pause begins after the last shot of a burst.</summary>
public sealed class SafeHouseWeaponLogicGatling : SafeHouseWeaponLogic
{
    private const float BulletFireRate = 0.02f;
    private const float Scatter = 0.15f;

    /// <summary>The animation of the turning barrels.</summary>
    public Animator mAnimator;

    public Transform mShellPos;

    private int shotsLeft;
    private float sinceLastRound;

    protected override void OnFrame()
    {
        if (shotsLeft == 0) base.OnFrame();

        sinceLastRound += Time.Delta;
        if (shotsLeft > 0 && sinceLastRound >= BulletFireRate) PlayShoot();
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
        sinceLastRound = 0;
        DoDumpShell(mShellPos.Position);
        DoShoot(Muzzle + new Vector2(0, Dice.Range(-Scatter, Scatter)));
        SetPosIndex();
        if (--shotsLeft == 0) mAnimator.SetTrigger("stop");
    }
}
