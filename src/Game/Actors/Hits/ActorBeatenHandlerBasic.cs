namespace KeepTheLamp;

/// <summary>Shows that an actor was hit: blood, a number and a red flash.</summary>
public class ActorBeatenHandlerBasic
{
    private static readonly Vector2 splashScatter = new(0.1f, 0.2f);

    private readonly RedFlash flash = new();
    private ActorBTObjectHolderBasic actor;

    public void DoInitializeBasic(ActorBTObjectHolderBasic holder) => actor = holder;

    /// <param name="isBadGuy">Whether an enemy has hit the hero or a friend. Such a number has a colour of its own.</param>
    public void PlayBetanRegularEffect(int value, bool isCriticalHit, bool isBadGuy)
    {
        SoundManger.instance.PlayFX(SoundManger.FX.Beaten_01, actor.Transform.Position);
        PlayHitBloodFX();
        PlayHitNumFX(value, isCriticalHit, isBadGuy);
        PlayBloodChangeEffect();
    }

    public void PlayHitBloodFX()
    {
        var place = GeneralUtils.GetRoundPos2D(actor.hitBloodPlayPosPH.Position, splashScatter.X, splashScatter.Y);
        GeneralUtils.QBCloneFromPool(actor.HitBloodFXPrefab, place);
    }

    /// <inheritdoc cref="PlayBetanRegularEffect"/>
    public void PlayHitNumFX(int value, bool isCriticalHit, bool isBadGuy) =>
        TextEffectMgr.Instance.PlayTextInfo(value, isCriticalHit, actor.hitNumPlayPosPH.Position, isBadGuy);

    public void PlayBloodChangeEffect() => flash.Play(actor.SceneObject);
}
