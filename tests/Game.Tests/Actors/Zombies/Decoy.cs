namespace KeepTheLamp.Tests.Actors;

/// <summary>A target for the zombies. It only counts the blows that it gets.</summary>
public sealed class Decoy : Component, IAttackableObject
{
    public List<(double At, int Damage)> Hits { get; } = [];

    public HitInfoData? LastHit { get; private set; }

    public SceneObject target => SceneObject;

    public static Decoy Make(Vector2 place, string tag = GlobalConfig.TAG_GOOD_GUY, string layer = GlobalConfig.LAYER_ACTOR)
    {
        var decoy = new SceneObject("Decoy") { Tag = tag, Layer = Layers.Number(layer), Transform = { Position = place } };
        var box = decoy.AddComponent<BoxCollider>();
        (box.size, box.offset) = (new Vector2(0.8f, 2), new Vector2(0, 0.9f));
        return decoy.AddComponent<Decoy>();
    }

    public void OnReceiveHitInfo(HitInfoData hitInfo)
    {
        LastHit = hitInfo;
        Hits.Add((Time.Now, hitInfo.attackValue));
    }

    public bool IsDead() => false;
}
