namespace KeepTheLamp;

/// <summary>Something that breaks into pieces. They fly apart, come to rest and fade, and with the last one it is gone.</summary>
public class QBExplosion2D : QBRecyclableObject
{
    /// <summary>The pieces fly away from here.</summary>
    public Transform explosionPoint;

    /// <summary>The push that each piece gets.</summary>
    public float force;

    /// <summary>It is destroyed in the end instead of being kept for the next one.</summary>
    public bool isNotUseObjectPool;

    protected Body[] mAllSubRig2dChildArray = [];
    private int mCurrentFinishChildNum;

    public void Explode()
    {
        DoExplode();
        mCurrentFinishChildNum = 0;
        foreach (var piece in mAllSubRig2dChildArray)
        {
            var away = piece.Transform.Position - explosionPoint.Position;
            if (away != Vector2.Zero) piece.AddImpulse(Vector2.Normalize(away) * force);
        }
    }

    public void OnChildExplodeFinish()
    {
        if (++mCurrentFinishChildNum < mAllSubRig2dChildArray.Length) return;

        if (isNotUseObjectPool) SceneObject.Destroy();
        else GeneralUtils.QBRecylseToPool(SceneObject);
    }

    /// <summary>What else happens in that moment.</summary>
    protected virtual void DoExplode() { }

    protected override void Initialize()
    {
        mAllSubRig2dChildArray = [.. SceneObject.GetComponentsBelow<Body>()];
        foreach (var piece in mAllSubRig2dChildArray) piece.GetComponent<QBExplosion2DChild>()?.SetParent(this);
        SceneObject.Find("FX_BloodHeavy")?.Destroy();
    }
}
