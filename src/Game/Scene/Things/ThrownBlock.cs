namespace KeepTheLamp;

/// <summary>
/// Base of barricades and traps that the hero throws in the way of zombies. They stay in the building until they are used up.
/// </summary>
public abstract class ThrownBlock : SceneActiveCreateStuffBasic, IThrowableObject
{
    private const float SecondsToSettle = 1.5f;

    public ObjectTemplate ExplodePrefab;

    public SceneObject? thrower { get; set; }

    public float throwStrength => 5;

    public float torqueStrength => 0;

    protected ThrowableBlockVo Vo => (ThrowableBlockVo)ownRecord!;

    protected override void Initialize(bool isFirstTimeCreate)
    {
        if (isFirstTimeCreate) After(SecondsToSettle, () => Vo.TakePlaceOf(Transform));
    }

    protected void Burst()
    {
        GeneralUtils.QBCloneFromPool(ExplodePrefab, Transform.Position)!.GetComponent<QBExplosion2D>()!.Explode();
        SoundManger.instance.PlayFX(SoundManger.FX.BrokenDoor, Transform.Position);
        SceneObject.Destroy();
        Current.Building?.TryToRemoveFromActiveStuffVo(Vo);
    }
}
