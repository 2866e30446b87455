namespace KeepTheLamp;

/// <summary>Shows that an actor was hit: blood, a number and a red flash.</summary>
public class ActorBeatenHandlerBasic
{
    private const float BlinkSeconds = 0.1f;
    private const int Blinks = 3;

    /// <summary>It multiplies the actor's colours: a pure red would sink him into a dark wall.</summary>
    private static readonly Color red = new(1, 0.42f, 0.34f);

    private static readonly Vector2 splashScatter = new(0.1f, 0.2f);

    private ActorBTObjectHolderBasic mObjectHolderBasic;
    private Tween? flash;

    public void DoInitializeBasic(ActorBTObjectHolderBasic holder) => mObjectHolderBasic = holder;

    public void PlayBetanRegularEffect(int value, bool isCriticalHit, bool isBadGuy)
    {
        SoundManger.instance.PlayFX(SoundManger.FX.Beaten_01, mObjectHolderBasic.Transform.Position);
        PlayHitBloodFX();
        PlayHitNumFX(value, isCriticalHit, isBadGuy);
        PlayBloodChangeEffect();
    }

    public void PlayHitBloodFX()
    {
        var place = GeneralUtils.GetRoundPos2D(mObjectHolderBasic.hitBloodPlayPosPH.Position, splashScatter.X, splashScatter.Y);
        GeneralUtils.QBCloneFromPool(mObjectHolderBasic.HitBloodFXPrefab, place);
    }

    public void PlayHitNumFX(int value, bool isCriticalHit, bool isBadGuy) =>
        TextEffectMgr.Instance.PlayTextInfo(value, isCriticalHit, mObjectHolderBasic.hitNumPlayPosPH.Position, isBadGuy);

    public void PlayBloodChangeEffect()
    {
        if (mObjectHolderBasic.SceneObject.GetComponentBelow<SortingGroup>() is not { } body) return;
        flash?.Kill();
        body.tint = red;
        flash = new Tween(body, BlinkSeconds, share => body.tint = Color.Lerp(red, Color.White, share))
            .Ease(Ease.InCubic).Rounds(Blinks, swingBack: true);
    }
}
