using System.Reflection;
using MoonSharp.Interpreter;

namespace KeepTheLamp;

/// <summary>A method of the game that was replaced, and the script function that now runs in its place.</summary>
[NoScripts]
internal sealed class HotFix(MethodBase method, Closure function, ScriptRoom room)
{
    private readonly Type result = method is MethodInfo { ReturnType: var type } ? type : typeof(void);
    private readonly ParameterInfo[] parameters = method.GetParameters();
    private readonly Lazy<Func<object, object?[], object?>> overridden = new(() => BaseCall.For((MethodInfo)method));

    /// <param name="arguments">The arguments of the call. For those that the method gives back (ref and out), the function returns new
    /// values after its result.</param>
    public object? Call(object? self, object?[] arguments)
    {
        var answer = room.Call(function, method.IsStatic ? arguments : [self, .. arguments], CallBase);

        var answers = answer.Type == DataType.Tuple ? answer.Tuple : [answer];
        var next = 0;
        var returned = result == typeof(void) ? null : ScriptValue.FromScript(answers[next++], result);
        foreach (var parameter in parameters.Where(parameter => parameter.ParameterType.IsByRef))
            arguments[parameter.Position] =
                ScriptValue.FromScript(answers.ElementAtOrDefault(next++) ?? DynValue.Nil, parameter.ParameterType.GetElementType()!);
        return returned;

        object? CallBase(DynValue[] given) => overridden.Value(
            self!, [.. parameters.Zip(given, (parameter, value) => ScriptValue.FromScript(value, parameter.ParameterType))]);
    }
}
