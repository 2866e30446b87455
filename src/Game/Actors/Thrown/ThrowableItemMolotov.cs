namespace KeepTheLamp;

/// <summary>A bottle that breaks on the first floor, wall or enemy that it meets, and spills fire.</summary>
public class ThrowableItemMolotov : Component, IThrowableObject, ICollisionEnter
{
    /// <summary>A <see cref="MolotovBulletGroup"/>.</summary>
    public ObjectTemplate BulletPrefab;

    public ObjectTemplate? ExplodeEffectPrefab;

    public SceneObject? thrower { get; set; }
    public float throwStrength => 11;
    public virtual float torqueStrength => 10;

    protected virtual string EnemyTag => GlobalConfig.TAG_BAD_GUY;

    public void OnCollisionEnter(Collider other) => Break();

    // Its layer passes through actors, or it would break in the hand that throws it.
    protected override void OnFixedStep()
    {
        if (GetComponent<Collider>()!.Touches(EnemyTag)) Break();
    }

    private void Break()
    {
        // In a corner it meets two things at once.
        if (!IsActive) return;

        MolotovBulletGroup.Spill(BulletPrefab, Transform.Position, thrower);
        GeneralUtils.QBCloneFromPool(ExplodeEffectPrefab, Transform.Position);
        SoundManger.instance.PlayFX(SoundManger.FX.FireBottle, Transform.Position);
        SceneObject.Destroy();
    }
}
