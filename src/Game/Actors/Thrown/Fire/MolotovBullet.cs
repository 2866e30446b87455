namespace KeepTheLamp;

/// <summary>A burning drop. When it hits something, the floor below begins to burn.</summary>
public sealed class MolotovBullet : QBExplosion2DChild, ICollisionEnter
{
    /// <summary>After this time the drop is removed, since it must have left the building.</summary>
    private const float LongestFlight = 3;

    /// <summary>A <see cref="MolotovFire"/>.</summary>
    public ObjectTemplate FirePrefab;

    public SceneObject? attacker { get; set; }

    public void OnCollisionEnter(Collider other)
    {
        if (!IsActive) return;

        var place = Transform.Position;
        if (BDUtils.FloorUnder(place) is { } floor)
            GeneralUtils.QBCloneFromPool(FirePrefab, place with { Y = floor })!.GetComponent<MolotovFire>()!.Light(attacker);
        Finish();
    }

    protected override void OnRestore()
    {
        base.OnRestore();
        After(LongestFlight, Finish);
    }

    // Empty, since a drop doesn't fade like other pieces of an explosion.
    protected override void OnFixedStep() { }

    private void Finish()
    {
        SceneObject.SetActive(false);
        explosion!.OnChildExplodeFinish();
    }
}
