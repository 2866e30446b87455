namespace KeepTheLamp;

/// <summary>Shows the damage of a part of the house: the wall behind it breaks piece by piece, and in the end it smokes.</summary>
public sealed class HouseDamage : Component
{
    /// <summary>How far the damage reaches from the middle of the hole, in units.</summary>
    private const float HoleReach = 1.15f;

    /// <summary>The stages of the damage. The last one appears when the part is destroyed.</summary>
    public SceneObject[] stages = [];

    /// <summary>The pictures of the hole, a different one for each part.</summary>
    public List<Picture> holes = [];
    public Sprite hole;

    public SceneObject bar;
    public Transform fill;
    public ObjectTemplate splinters;

    /// <param name="part">The number of the part.</param>
    public void ChooseHole(int part) => hole.image = holes[part % holes.Count];

    /// <param name="standing">The remaining share of its health.</param>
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
