namespace KeepTheLamp;

/// <summary>A bottle that breaks on the first floor, wall or enemy that it hits, and sets it on fire.</summary>
public class ThrowableItemMolotov : Component, IThrowableObject, ICollisionEnter
{
    /// <summary>The template of the burning drops, with a <see cref="MolotovBulletGroup"/>.</summary>
    public ObjectTemplate BulletPrefab;

    public ObjectTemplate? ExplodeEffectPrefab;

    public SceneObject? thrower { get; set; }
    public float throwStrength => 11;
    public virtual float torqueStrength => 10;

    protected virtual string EnemyTag => GlobalConfig.TAG_BAD_GUY;

    public void OnCollisionEnter(Collider other) => Break();

    // Enemies are looked for here, since the bottle's layer passes through actors: else it would break in the thrower's hand.
    protected override void OnFixedStep()
    {
        if (GetComponent<Collider>()!.Touches(EnemyTag)) Break();
    }

    private void Break()
    {
        // In a corner, the bottle hits two things at once.
        if (!IsActive) return;

        MolotovBulletGroup.Spill(BulletPrefab, Transform.Position, thrower);
        GeneralUtils.QBCloneFromPool(ExplodeEffectPrefab, Transform.Position);
        SoundManger.instance.PlayFX(SoundManger.FX.FireBottle, Transform.Position);
        SceneObject.Destroy();
    }
}
