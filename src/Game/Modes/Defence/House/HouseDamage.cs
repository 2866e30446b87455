namespace KeepTheLamp;

/// <summary>How badly a part of the house is off: the wall behind it comes down piece by piece, and in the end it smoulders.</summary>
public sealed class HouseDamage : Component
{
    /// <summary>From the middle of the hole.</summary>
    private const float HoleReach = 1.15f;

    /// <summary>They appear one after the other, the last when the part is down.</summary>
    public SceneObject[] stages = [];

    /// <summary>No two parts of the house have the same.</summary>
    public List<Picture> holes = [];
    public Sprite hole;

    public SceneObject bar;
    public Transform fill;
    public ObjectTemplate splinters;

    /// <param name="part">Its number in the house.</param>
    public void ChooseHole(int part) => hole.image = holes[part % holes.Count];

    /// <param name="standing">The share that is left of it.</param>
    public void Show(float standing)
    {
        bar.SetActive(standing > 0);
        fill.LocalScale = fill.LocalScale with { X = Math.Max(0, standing) };
        for (var stage = 0; stage < stages.Length; stage++)
        {
            if (stages[stage].IsActive || 1 - standing < (stage + 1f) / stages.Length) continue;

            stages[stage].SetActive(true);
            if (stages[stage] == hole.SceneObject) DropWhatHungThere();
            GeneralUtils.QBCloneFromPool(splinters, Transform.Position)!.GetComponent<QBExplosion2D>()!.Explode();
            ShakeCamera.IfInView(Transform.Position);
        }
    }

    private void DropWhatHungThere()
    {
        foreach (var room in SceneObject.FindAll<SortingGroup>().Where(group => group.sortingLayer == SortingLayer.Scenery))
        {
            foreach (var thing in room.SceneObject.Children)
                if (Vector2.Distance(thing.Transform.Position, hole.Transform.Position) < HoleReach) thing.SetActive(false);
        }
    }
}
