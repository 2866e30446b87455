namespace KeepTheLamp;

/// <summary>What an offer holds, cell by cell.</summary>
public sealed class RewardRow : Component
{
    /// <summary>Has a <see cref="TaskAwardItem"/>.</summary>
    public ObjectTemplate itemTemplate;

    internal void Show(RewardList rewards)
    {
        SceneObject.DestroyChildren();
        foreach (var show in rewards) show(itemTemplate.Copy<TaskAwardItem>(SceneObject));
    }
}
