using System.Reflection;
using MoonSharp.Interpreter;

namespace KeepTheLamp;

/// <summary>Takes values from the game to its scripts and back.</summary>
[NoScripts]
internal static class ScriptValue
{
    public static DynValue ToScript(object? value) => value switch
    {
        null => DynValue.Nil,
        EngineObject thing when thing == null => DynValue.Nil,
        bool flag => DynValue.NewBoolean(flag),
        string text => DynValue.NewString(text),
        char letter => DynValue.NewString(letter.ToString()),
        _ when IsNumber(value.GetType()) => DynValue.NewNumber(((IConvertible)value).ToDouble(null)),
        Type named when ScriptAccess.IsOpen(named) => ScriptClass.Show(named),
        // Handed on to the game, a closed class or a method could be made or called there.
        MemberInfo => DynValue.Nil,
        Delegate callback => DynValue.NewCallback((_, given) => ScriptObject.Guarded(() =>
            ScriptMembers.Call([callback.GetType().GetMethod("Invoke")!], callback, given.GetArray()))),
        _ => ScriptObject.Show(value),
    };

    /// <exception cref="ScriptRuntimeException">It is of another kind.</exception>
    public static object? FromScript(DynValue value, Type type) =>
        TryFromScript(value, type, out var result)
            ? result
            : throw new ScriptRuntimeException($"{value.ToPrintString()} is no {type.Name}");

    public static bool TryFromScript(DynValue value, Type type, out object? result)
    {
        type = Nullable.GetUnderlyingType(type) is { } optional && value.IsNotNil() ? optional : type;
        result = value.Type switch
        {
            DataType.Boolean => value.Boolean,
            DataType.String => value.String,
            DataType.Number => IsNumber(type) ? ToNumber(value.Number, type) : value.Number,
            DataType.UserData => value.UserData.Object,
            DataType.Function when type.IsSubclassOf(typeof(Delegate)) => ScriptCallback.For(value.Function, type),
            _ => null,
        };
        return result == null
            ? value.IsNil() && (!type.IsValueType || Nullable.GetUnderlyingType(type) != null)
            : type.IsInstanceOfType(result);
    }

    private static bool IsNumber(Type type) => Type.GetTypeCode(type) is >= TypeCode.SByte and <= TypeCode.Decimal;

    /// <returns>None for a fraction where only whole numbers go.</returns>
    private static object? ToNumber(double number, Type type)
    {
        var isWhole = Type.GetTypeCode(type) < TypeCode.Single;
        if (isWhole && number != Math.Floor(number)) return null;
        return type.IsEnum ? Enum.ToObject(type, (long)number) : Convert.ChangeType(number, type);
    }
}
