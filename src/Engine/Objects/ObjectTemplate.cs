namespace KeepTheLamp.Engine;

/// <summary>A tree of objects to make copies of. What is changed on it shows in later copies.</summary>
public sealed class ObjectTemplate(SceneObject root) : Asset
{
    public SceneObject Root { get; } = root;

    /// <summary>A copy in the running scene, created and active when this returns.</summary>
    public SceneObject Copy(SceneObject? parent = null) => Root.Copy(parent);

    public T Copy<T>(SceneObject? parent = null) where T : class =>
        Copy(parent).GetComponent<T>() ?? throw new InvalidOperationException($"The template \"{Name}\" has no {typeof(T).Name}.");
}
