using System.Runtime.InteropServices;

namespace KeepTheLamp.Engine;

/// <summary>A named thing in a scene: a place among others, and the components that make it something.</summary>
public sealed partial class SceneObject : EngineObject
{
    private readonly List<Component> components = [];
    private readonly List<SceneObject> children = [];

    /// <summary>Makes an empty object in the running scene.</summary>
    public SceneObject(string name, SceneObject? parent = null, bool isUi = false) : this(name, isUi)
    {
        IsLive = true;
        Parent = parent;
        if (parent is null) Scenes.AddRoot(this);
        else parent.children.Add(this);
    }

    private SceneObject(string name, bool isUi)
    {
        Name = name;
        Transform = isUi ? new RectTransform() : new Transform();
        Transform.SceneObject = this;
        components.Add(Transform);
    }

    public string Name { get; set; }

    public string Tag { get; set; } = "";

    /// <summary>A number of <see cref="Layers"/>.</summary>
    public int Layer
    {
        get;
        set
        {
            if (field == value) return;
            field = value;
            foreach (var component in components)
            {
                if (component is Collider collider) collider.FollowLayer();
            }
        }
    }

    public Transform Transform { get; }

    /// <summary>For objects of a UI canvas, which all have a rectangle.</summary>
    public RectTransform Rect => (RectTransform)Transform;

    public SceneObject? Parent { get; private set; }

    public IReadOnlyList<SceneObject> Children => children;

    public IReadOnlyList<Component> Components => components;

    /// <summary>Its own switch, whatever it hangs on.</summary>
    public bool IsActiveSelf { get; private set; } = true;

    /// <summary>Switched on together with all that it hangs on.</summary>
    public bool IsActive => IsActiveSelf && IsLive && !IsDoomed && (Parent is null || Parent.IsActive);

    public int SiblingIndex
    {
        get => Parent is null ? 0 : Parent.children.IndexOf(this);
        set
        {
            if (Parent is null) return;
            Parent.children.Remove(this);
            Parent.children.Insert(Math.Clamp(value, 0, Parent.children.Count), this);
        }
    }

    /// <summary>False for the pattern that a template keeps: nothing in it runs.</summary>
    internal bool IsLive { get; private set; }

    /// <summary>For quick walks over the whole scene that change nothing in it.</summary>
    internal ReadOnlySpan<SceneObject> ChildSpan => CollectionsMarshal.AsSpan(children);

    /// <inheritdoc cref="ChildSpan"/>
    internal ReadOnlySpan<Component> ComponentSpan => CollectionsMarshal.AsSpan(components);

    public void SetActive(bool isActive)
    {
        if (IsActiveSelf == isActive) return;
        var wasActive = IsActive;
        IsActiveSelf = isActive;
        if (isActive && IsActive) Life.Wake(this);
        else if (wasActive) Life.Rest(this);
    }

    /// <summary>Local position, rotation and scale stay as they are.</summary>
    public void SetParent(SceneObject? parent)
    {
        if (IsDoomed) return;
        if (parent is not null && parent.IsWithin(this))
            throw new InvalidOperationException($"\"{Name}\" can't hang on itself or what hangs on it.");
        var wasActive = IsActive;
        Leave();
        Parent = parent;
        if (parent is not null) parent.children.Add(this);
        else if (IsLive) Scenes.AddRoot(this);
        Transform.MarkMoved();

        if (wasActive && !IsActive) Life.Rest(this);
        else if (!wasActive && IsActive) Life.Wake(this);
        else if (IsActive) Collider.JoinBodies(this);
    }

    /// <summary>Stays where it is in the world, as large and as turned as it is.</summary>
    public void SetParentInPlace(SceneObject? parent)
    {
        var (position, size) = (Transform.Position, Transform is RectTransform before ? before.Size : default);
        // First, since colliders take their measures as soon as they have a new parent.
        Transform.TakeMeasuresOf(parent == null ? null : parent.Transform);
        SetParent(parent);
        if (Transform is not RectTransform rect) return;
        rect.Size = size;
        rect.Position = position;
    }

    /// <summary>Sets the layer of this object and of all objects below it.</summary>
    public void PutOnLayer(int layer)
    {
        Layer = layer;
        foreach (var child in children) child.PutOnLayer(layer);
    }

    /// <summary>Has this object drawn after its siblings, so above them.</summary>
    public void MoveToLastSibling() => SiblingIndex = int.MaxValue;

    /// <summary>Whether it is that object or hangs on it.</summary>
    public bool IsWithin(SceneObject outer)
    {
        for (var at = this; at is not null; at = at.Parent)
        {
            if (ReferenceEquals(at, outer)) return true;
        }
        return false;
    }

    public T AddComponent<T>() where T : Component, new() => (T)Add(new T());

    public Component AddComponent(Type type) => Add((Component)Activator.CreateInstance(type)!);

    /// <summary>A copy of the same name below <paramref name="parent"/>; its references point into its own tree.</summary>
    public SceneObject Copy(SceneObject? parent = null) => Copier.Copy(this, parent);

    /// <summary>Leaves the scene at once; stays readable until the frame ends, and equals null from then on.</summary>
    public override void Destroy()
    {
        if (!IsDoomed) Pointers.LetGoOf(this);
        if (IsDoomed) return;
        var wasActive = IsActive;
        Leave();
        Life.Doom(this);
        if (wasActive) Life.Rest(this);
        World.Bury(this);
    }

    /// <summary>Destroys this object after so much game time, even if it is inactive then.</summary>
    public void DestroyAfter(float seconds) => this.TweenNothing(seconds).Then(Destroy);

    public void DestroyChildren()
    {
        foreach (var child in children.ToArray()) child.Destroy();
    }

    /// <summary>Makes an object for a template: nothing in it runs.</summary>
    internal static SceneObject Pattern(string name, bool isUi) => new(name, isUi);

    internal Component Add(Component component)
    {
        component.SceneObject = this;
        components.Add(component);
        component.Create();
        component.Activate();
        return component;
    }

    internal void Forget(Component component) => components.Remove(component);

    /// <summary>Turns a fresh copy of a pattern into a part of the running scene, not yet awake.</summary>
    internal void BringToLife(SceneObject? parent)
    {
        MarkLive();
        Transform.MarkMoved();
        Parent = parent;
        if (parent is null) Scenes.AddRoot(this);
        else parent.children.Add(this);
    }

    /// <summary>Called after the scene has gone: a reference to one of its objects would else keep all the others in memory.</summary>
    internal void FallApart()
    {
        foreach (var child in children) child.FallApart();
        children.Clear();
        Parent = null;
    }

    private void MarkLive()
    {
        IsLive = true;
        foreach (var child in children) child.MarkLive();
    }

    private void Leave()
    {
        if (Parent is not null) Parent.children.Remove(this);
        else Scenes.RemoveRoot(this);
        Parent = null;
    }
}
