using System.Reflection;
using MoonSharp.Interpreter;

namespace KeepTheLamp;

/// <summary>Turns values of the game into values of a script, and back.</summary>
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
        // Scripts get no classes and methods as values, since they could have the game call closed ones.
        MemberInfo => DynValue.Nil,
        Delegate callback => DynValue.NewCallback(new CallbackFunction((_, given) => ScriptObject.Guarded(() =>
            ScriptMembers.Call([callback.GetType().GetMethod("Invoke")!], callback, given.GetArray()))) { AdditionalData = callback }),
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
            DataType.String => type.IsEnum && Enum.TryParse(type, value.String, out var named) ? named : value.String,
            DataType.Number => IsNumber(type) ? ToNumber(value.Number, type) : value.Number,
            DataType.UserData => value.UserData.Object,
            DataType.Function when type.IsSubclassOf(typeof(Delegate)) => ScriptCallback.For(value.Function, type),
            // A script passes on what it got from the game.
            DataType.ClrFunction when type.IsSubclassOf(typeof(Delegate)) => value.Callback.AdditionalData,
            _ => null,
        };
        return result == null
            ? value.IsNil() && (!type.IsValueType || Nullable.GetUnderlyingType(type) != null)
            : type.IsInstanceOfType(result);
    }

    private static bool IsNumber(Type type) => Type.GetTypeCode(type) is >= TypeCode.SByte and <= TypeCode.Decimal;

    /// <returns>Null for a fraction when the type takes only whole numbers.</returns>
    private static object? ToNumber(double number, Type type)
    {
        var isWhole = Type.GetTypeCode(type) < TypeCode.Single;
        if (isWhole && number != Math.Floor(number)) return null;
        return type.IsEnum ? Enum.ToObject(type, (long)number) : Convert.ChangeType(number, type);
    }
}
