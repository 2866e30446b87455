namespace KeepTheLamp;

/// <summary>How badly a part of the house is off: cracks spread over the wall behind it, and in the end it smoulders.</summary>
public sealed class HouseDamage : Component
{
    /// <summary>They appear one after the other, the last when the part is down.</summary>
    public SceneObject[] stages = [];

    public SceneObject bar;
    public Transform fill;
    public ObjectTemplate splinters;

    /// <param name="standing">The share that is left of it.</param>
    public void Show(float standing)
    {
        bar.SetActive(standing > 0);
        fill.LocalScale = fill.LocalScale with { X = Math.Max(0, standing) };
        for (var stage = 0; stage < stages.Length; stage++)
        {
            if (stages[stage].IsActive || 1 - standing < (stage + 1f) / stages.Length) continue;

            stages[stage].SetActive(true);
            GeneralUtils.QBCloneFromPool(splinters, Transform.Position)!.GetComponent<QBExplosion2D>()!.Explode();
            ShakeCamera.IfInView(Transform.Position);
        }
    }
}
