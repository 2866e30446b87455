using System.Reflection;

namespace KeepTheLamp;

/// <summary>
/// The one reader of a table document. Its public fields are the members of the document, letter for letter;
/// their rows are read once and never change.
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
