namespace KeepTheLamp;

/// <summary>An explosion of burning drops. Each piece is a <see cref="MolotovBullet"/>.</summary>
public sealed class MolotovBulletGroup : QBExplosion2D
{
    public SceneObject? attacker { get; set; }

    public static void Spill(ObjectTemplate drops, Vector2 place, SceneObject? attacker)
    {
        var group = GeneralUtils.QBCloneFromPool(drops, place)!.GetComponent<MolotovBulletGroup>()!;
        group.attacker = attacker;
        group.Explode();
    }

    protected override void DoExplode()
    {
        foreach (var piece in pieces)
        {
            piece.SceneObject.SetActive(true);
            piece.GetComponent<MolotovBullet>()!.attacker = attacker;
        }
    }
}
