namespace KeepTheLamp;

/// <summary>An object that bursts into pieces, which fly apart, lie still and fade.</summary>
public class QBExplosion2D : QBRecyclableObject
{
    /// <summary>The point from which the pieces fly away.</summary>
    public Transform explosionPoint;

    /// <summary>How hard each piece is pushed.</summary>
    public float force;

    /// <summary>Whether the object is destroyed at the end, instead of going back to its pool.</summary>
    public bool isNotUseObjectPool;

    protected Body[] pieces = [];
    private int piecesAtRest;

    public void Explode()
    {
        DoExplode();
        piecesAtRest = 0;
        foreach (var piece in pieces)
        {
            var away = piece.Transform.Position - explosionPoint.Position;
            if (away != Vector2.Zero) piece.AddImpulse(Vector2.Normalize(away) * force);
        }
    }

    public void OnChildExplodeFinish()
    {
        if (++piecesAtRest < pieces.Length) return;

        if (isNotUseObjectPool) SceneObject.Destroy();
        else GeneralUtils.QBRecylseToPool(SceneObject);
    }

    /// <summary>Called at the moment of the burst.</summary>
    protected virtual void DoExplode() { }

    protected override void Initialize()
    {
        pieces = [.. SceneObject.GetComponentsBelow<Body>()];
        foreach (var piece in pieces) piece.GetComponent<QBExplosion2DChild>()?.SetParent(this);
        SceneObject.Find("FX_BloodHeavy")?.Destroy();
    }
}
