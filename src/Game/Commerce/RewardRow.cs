namespace KeepTheLamp;

/// <summary>A row of cells with the contents of an offer.</summary>
public sealed class RewardRow : Component
{
    /// <summary>The template of a cell, with a <see cref="TaskAwardItem"/>.</summary>
    public ObjectTemplate itemTemplate;

    internal void Show(RewardList rewards)
    {
        SceneObject.DestroyChildren();
        foreach (var show in rewards) show(itemTemplate.Copy<TaskAwardItem>(SceneObject));
    }
}
