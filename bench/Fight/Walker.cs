/*
 * A simple actor with a body, a box and the looks of a given kind, which moves without any zombie
 * logic. Make puts all of it together and is the way to get one, as OnFrame relies on the body,
 * look and pieces that it sets. Each frame then picks a direction from time and phase, moves and
 * turns the actor, swings its pieces and casts four rays.
 */
namespace KeepTheLamp.Bench;

/// <summary>Stands in for a zombie: walks to and fro, swings its arms, and looks ahead, behind and for stairs.</summary>
internal sealed class Walker : Component
{
    private static readonly int walls = Layers.Mask("Wall");
    private static readonly int prey = Layers.Mask("Player");
    private static readonly int stairs = Layers.Mask("Stairs");
    private static readonly List<RayHit> hits = [];

    private readonly float phase = Dice.Range(0f, MathF.Tau);
    private Body body = null!;
    private Transform look = null!;
    private Sprite[] pieces = [];

    public static Walker Make(string kind, Vector2 place)
    {
        var actor = new SceneObject(kind) { Layer = Layers.Number("Enemy"), Transform = { Position = place } };
        var box = actor.AddComponent<BoxCollider>();
        (box.size, box.offset) = (new Vector2(1f, 1.8f), new Vector2(0f, 0.8f));
        var walker = actor.AddComponent<Walker>();
        walker.body = actor.AddComponent<Body>();
        walker.body.canTurn = false;
        walker.look = Resources.Load<ObjectTemplate>("Prefab/Actor/Looks/" + kind)!.Copy(actor).Transform;
        walker.pieces = [.. actor.GetComponentsBelow<Sprite>()];
        return walker;
    }

    public void Wear(Material? material)
    {
        foreach (var piece in pieces) piece.material = material;
    }

    protected override void OnFrame()
    {
        // The sign of the sine turns the walker round every π seconds. The diced phase keeps
        // walkers from turning all at once.
        var ahead = new Vector2(MathF.Sin((float)Time.Now + phase) < 0 ? -1 : 1, 0);
        body.Velocity = body.Velocity with { X = ahead.X };
        look.LocalScale = new Vector2(-ahead.X, 1);
        // Starts at 1, so the first piece stays still. The others swing up to 12 either way, each
        // one radian ahead of the piece before.
        for (var i = 1; i < pieces.Length; i++) pieces[i].Transform.LocalAngle = 12 * MathF.Sin(6 * (float)Time.Now + phase + i);

        var feet = Transform.Position;
        // All walkers share the list of hits, and nothing reads it: what a ray meets doesn't
        // change the walk.
        Physics.CastRay(feet + new Vector2(0, 0.5f), ahead, 1f, walls, hits);
        Physics.CastRay(feet + Vector2.UnitY, ahead, 8f, walls | prey, hits);
        Physics.CastRay(feet + Vector2.UnitY, -ahead, 3f, walls | prey, hits);
        Physics.CastRay(feet, -Vector2.UnitY, 0.5f, stairs, hits);
    }
}
