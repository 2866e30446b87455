using System.Reflection;
using MoonSharp.Interpreter;

namespace KeepTheLamp;

/// <summary>One method and the script function that does its work.</summary>
[NoScripts]
internal sealed class HotFix(MethodBase method, Closure function, ScriptRoom room)
{
    private readonly Type result = method is MethodInfo { ReturnType: var type } ? type : typeof(void);
    private readonly ParameterInfo[] parameters = method.GetParameters();
    private readonly Lazy<Func<object, object?[], object?>> overridden = new(() => BaseCall.For((MethodInfo)method));

    /// <param name="arguments">Those that the method hands back are changed in here; the function returns them behind its result.</param>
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
