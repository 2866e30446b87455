namespace KeepTheLamp;

/// <summary>
/// One component of a kind for the whole process: the one that a scene brings along, or else one that is made when it is
/// first asked for. Once it was asked for, it outlives scene changes.
/// </summary>
public abstract class SingletonComponent<T> : Component where T : SingletonComponent<T>, new()
{
    private static T? created;

    public static bool IsCreate { get; private set; }

    public static T Instance
    {
        get
        {
            if (!IsCreate) CreateInstance();
            return created!;
        }
    }

    public static void CreateInstance()
    {
        if (IsCreate) return;
        IsCreate = true;

        var placed = SceneObject.FindAll<T>();
        if (placed.Count > 1)
        {
            foreach (var one in placed) one.SceneObject.Destroy();
        }
        created = placed.Count == 1 ? placed[0] : new SceneObject(typeof(T).Name).AddComponent<T>();
        created.SceneObject.Name = typeof(T).Name;
        Scenes.Keep(created.SceneObject);
    }

    public static void ReleaseInstance()
    {
        if (created != null) created.SceneObject.Destroy();
        Forget();
    }

    /// <summary>
    /// The first component of this class becomes <see cref="Instance"/>. Others still work, but can't be reached that way.
    /// </summary>
    protected virtual void Activate()
    {
        if (created != null) return;

        created = (T)this;
        IsCreate = true;
        Init();
    }

    protected virtual void Init() { }

    protected sealed override void OnCreate()
    {
        Listen(App.Quitting, Forget);
        Activate();
    }

    // Whichever one is destroyed, the next access looks for a remaining one.
    protected override void OnDestroy() => Forget();

    private static void Forget()
    {
        created = null;
        IsCreate = false;
    }
}
