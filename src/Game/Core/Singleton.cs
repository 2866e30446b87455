namespace KeepTheLamp;

/// <summary>One object of a kind for the whole process, made when it is first asked for.</summary>
public abstract class Singleton<T> where T : Singleton<T>, new()
{
    private static T? sInstance;

    public static bool IsCreate { get; private set; }

    /// <summary>Empty only while the constructor of <typeparamref name="T"/> itself asks for it.</summary>
    public static T Instance
    {
        get
        {
            if (!IsCreate) CreateInstance();
            return sInstance!;
        }
    }

    /// <summary>Holds nothing but what was read from the content, so that tests may share it.</summary>
    private protected virtual bool OutlivesReset => false;

    public static void CreateInstance()
    {
        if (IsCreate) return;

        // Marked first: a constructor that asks for its own instance must not start over.
        IsCreate = true;
        try
        {
            sInstance = new T();
        }
        catch
        {
            IsCreate = false;
            throw;
        }
        if (!sInstance.OutlivesReset) World.AtReset(ReleaseInstance);
    }

    public static void ReleaseInstance()
    {
        sInstance = null;
        IsCreate = false;
    }
}
