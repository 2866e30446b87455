using System.Reflection;

namespace KeepTheLamp;

/// <summary>Resets static fields to their first values whenever the world is emptied, so that tests don't affect each other.</summary>
[NoScripts]
public static class StartValues
{
    /// <summary>To be called by the static constructor of a class: its fields have their start values by then.</summary>
    public static void Keep(Type type)
    {
        var fields = type.GetFields(BindingFlags.Static | BindingFlags.Public | BindingFlags.NonPublic)
            .Where(field => field is { IsLiteral: false, IsInitOnly: false } && !field.IsDefined(typeof(TunedAttribute)))
            .Select(field => (Field: field, Value: CopyOf(field.GetValue(null))))
            .ToArray();
        World.AtReset(PutBack);

        void PutBack()
        {
            foreach (var (field, value) in fields) field.SetValue(null, CopyOf(value));
            World.AtReset(PutBack);
        }
    }

    private static object? CopyOf(object? value) => value is Array array ? array.Clone() : value;
}

/// <summary>Marks a static field whose value comes from the tables. It isn't reset.</summary>
[AttributeUsage(AttributeTargets.Field)]
public sealed class TunedAttribute : Attribute;
