namespace KeepTheLamp;

/// <summary>The area that a shot of the safe house's cannons hits.</summary>
/// <param name="Range">How far it reaches to each side.</param>
/// <param name="MaxHurtCount">How many zombies it hits at most, with the target.</param>
public sealed record Splash(float Range, int MaxHurtCount, ObjectTemplate? ExplodePrefab)
{
    public static readonly Splash None = new(0, 0, null);

    private const string CannonBurst = "Hit_paodan";

    private static int Actors => Layers.Mask(GlobalConfig.LAYER_ACTOR);

    public void Hit(SceneObject target, HitInfoData hit)
    {
        target.GetComponent<IAttackableObject>()?.OnReceiveHitInfo(hit);
        Tools.Instance.HitAround(MaxHurtCount, Range, target, Actors, hit, force: Vector2.Zero);
    }

    public void Hit(Vector2 place, HitInfoData hit) =>
        Tools.Instance.HitAround(MaxHurtCount, Range, place, Actors, hit, Vector2.Zero);

    public SceneObject? Show(Vector2 place)
    {
        if (ExplodePrefab?.Name == CannonBurst) SoundManger.instance.PlayFX(SoundManger.FX.Hit_explode, place);
        return GeneralUtils.QBCloneFromPool(ExplodePrefab, place);
    }
}
