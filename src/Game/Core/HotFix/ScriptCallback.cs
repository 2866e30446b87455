using System.Linq.Expressions;
using System.Runtime.CompilerServices;
using MoonSharp.Interpreter;

namespace KeepTheLamp;

/// <summary>Lets the game call a script function where it expects a listener or an action.</summary>
[NoScripts]
internal static class ScriptCallback
{
    private static readonly ConditionalWeakTable<Closure, Dictionary<Type, Delegate>> known = [];

    /// <summary>The same function always gives the same listener, so that a script can also remove it.</summary>
    public static Delegate For(Closure function, Type type)
    {
        var callbacks = known.GetOrCreateValue(function);
        if (!callbacks.TryGetValue(type, out var callback)) callbacks[type] = callback = Make(function, type);
        return callback;
    }

    private static Delegate Make(Closure function, Type type)
    {
        var invoke = type.GetMethod("Invoke")!;
        var parameters = Array.ConvertAll(invoke.GetParameters(), parameter => Expression.Parameter(parameter.ParameterType));
        Func<object?[], object?> call = given =>
        {
            var answer = HotFixes.Call(function, given);
            return invoke.ReturnType == typeof(void) ? null : ScriptValue.FromScript(answer, invoke.ReturnType);
        };

        var body = Expression.Invoke(
            Expression.Constant(call),
            Expression.NewArrayInit(typeof(object), parameters.Select(parameter => Expression.Convert(parameter, typeof(object)))));
        return Expression.Lambda(
            type, invoke.ReturnType == typeof(void) ? body : Expression.Convert(body, invoke.ReturnType), parameters).Compile();
    }
}
