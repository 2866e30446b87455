namespace KeepTheLamp;

/// <summary>One object of a kind for the whole process, made when it is first asked for.</summary>
public abstract class Singleton<T> where T : Singleton<T>, new()
{
    private static T? created;

    public static bool IsCreate { get; private set; }

    /// <summary>The only object of this class. It is null only for the constructor of <typeparamref name="T"/> itself.</summary>
    public static T Instance
    {
        get
        {
            if (!IsCreate) CreateInstance();
            return created!;
        }
    }

    /// <summary>True for classes that hold only what was read from the content. Tests share them, which is faster.</summary>
    private protected virtual bool OutlivesReset => false;

    public static void CreateInstance()
    {
        if (IsCreate) return;

        // Set first: a constructor that asks for its own instance must not be called again.
        IsCreate = true;
        try
        {
            created = new T();
        }
        catch
        {
            IsCreate = false;
            throw;
        }
        if (!created.OutlivesReset) World.AtReset(ReleaseInstance);
    }

    public static void ReleaseInstance()
    {
        created = null;
        IsCreate = false;
    }
}
