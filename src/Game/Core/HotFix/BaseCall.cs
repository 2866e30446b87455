using System.Reflection;
using System.Reflection.Emit;
using MoonSharp.Interpreter;

namespace KeepTheLamp;

/// <summary>
/// Calls the overridden method of the class above, as <c>base.Method()</c> does. Reflection would call the overriding method instead.
/// </summary>
[NoScripts]
internal static class BaseCall
{
    private const BindingFlags Members = BindingFlags.Public | BindingFlags.NonPublic | BindingFlags.Instance;

    public static Func<object, object?[], object?> For(MethodInfo method)
    {
        var types = Array.ConvertAll(method.GetParameters(), parameter => parameter.ParameterType);
        var above = method.GetBaseDefinition() == method ? null : method.DeclaringType!.BaseType!.GetMethod(method.Name, Members, types);
        if (above is not { IsAbstract: false }) throw new ScriptRuntimeException($"there is nothing above {MethodNames.Of(method)}");

        var call = new DynamicMethod(
            "Base" + method.Name, typeof(object), [typeof(object), typeof(object[])], typeof(BaseCall).Module, skipVisibility: true);
        var code = call.GetILGenerator();
        code.Emit(OpCodes.Ldarg_0);
        code.Emit(OpCodes.Castclass, above.DeclaringType!);
        for (var i = 0; i < types.Length; i++)
        {
            code.Emit(OpCodes.Ldarg_1);
            code.Emit(OpCodes.Ldc_I4, i);
            code.Emit(OpCodes.Ldelem_Ref);
            code.Emit(OpCodes.Unbox_Any, types[i]);
        }
        code.Emit(OpCodes.Call, above);
        if (above.ReturnType == typeof(void)) code.Emit(OpCodes.Ldnull);
        else if (above.ReturnType.IsValueType) code.Emit(OpCodes.Box, above.ReturnType);
        code.Emit(OpCodes.Ret);
        return call.CreateDelegate<Func<object, object?[], object?>>();
    }
}
