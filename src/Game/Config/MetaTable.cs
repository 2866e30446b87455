namespace KeepTheLamp;

/// <summary>Base of the readers for the survival game's tables. The game uses them through <see cref="instance"/>.</summary>
public abstract class MetaTable<T> : TableReader<T> where T : MetaTable<T>, new()
{
    public static T instance => Instance;
}
