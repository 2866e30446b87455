namespace KeepTheLamp;

/// <summary>A burning drop. Whatever it meets, it sets fire to the floor below.</summary>
public sealed class MolotovBullet : QBExplosion2DChild, ICollisionEnter
{
    /// <summary>One that has met nothing by then has left the building.</summary>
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

    // It never lies still and fades, as other pieces do.
    protected override void OnFixedStep() { }

    private void Finish()
    {
        SceneObject.SetActive(false);
        mParent!.OnChildExplodeFinish();
    }
}
