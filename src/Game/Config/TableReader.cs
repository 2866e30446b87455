using System.Reflection;

namespace KeepTheLamp;

/// <summary>
/// Base of all table readers. The public fields have the same names as the members of the JSON document; their rows are read once and never
/// change.
/// </summary>
public abstract class TableReader<T> : Singleton<T> where T : TableReader<T>, new()
{
    private static readonly FieldInfo[] members = typeof(T).GetFields(BindingFlags.Public | BindingFlags.Instance);

    private protected override bool OutlivesReset => true;

    /// <param name="document">Its name, for the message that tells what is broken.</param>
    protected void Read(string document, string json)
    {
        var table = Json.Read<T>(document, json);
        foreach (var member in members) member.SetValue(this, member.GetValue(table));
    }
}
