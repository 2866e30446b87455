namespace KeepTheLamp;

/// <summary>A reader of the survival game's tables, which the rest of the game asks through <see cref="instance"/>.</summary>
public abstract class MetaTable<T> : TableReader<T> where T : MetaTable<T>, new()
{
    public static T instance => Instance;
}
