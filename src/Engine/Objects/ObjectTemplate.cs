namespace KeepTheLamp.Engine;

/// <summary>A tree of objects to make copies of. What is changed on it shows in later copies.</summary>
public sealed class ObjectTemplate(SceneObject root) : Asset
{
    public SceneObject Root { get; } = root;

    /// <summary>A copy in the running scene, created and active when this returns.</summary>
    /// <param name="localPosition">Null for that of the template. Needed where the copy makes a sound or meets others as soon as it is
    /// active.</param>
    public SceneObject Copy(SceneObject? parent = null, Vector2? localPosition = null) => Copier.Copy(Root, parent, localPosition);

    public T Copy<T>(SceneObject? parent = null) where T : class =>
        Copy(parent).GetComponent<T>() ?? throw new InvalidOperationException($"The template \"{Name}\" has no {typeof(T).Name}.");
}
