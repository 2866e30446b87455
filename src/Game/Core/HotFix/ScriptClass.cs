using System.Reflection;
using MoonSharp.Interpreter;

namespace KeepTheLamp;

/// <summary>Shows a class itself to scripts: its static members, and a call that makes a new object.</summary>
[NoScripts]
internal sealed class ScriptClass(Type type) : ScriptObject(type)
{
    public static DynValue Show(Type type) => UserData.Create(type, new ScriptClass(type));

    public override DynValue? MetaIndex(Script script, object obj, string metaname) =>
        metaname == "__call" ? DynValue.NewCallback((_, given) => Guarded(() => New(given.GetArray()[1..]))) : null;

    protected override object? OwnerOf(object shown) => null;

    private DynValue New(DynValue[] given) =>
        ScriptMembers.Call(Type.GetConstructors(BindingFlags.Public | BindingFlags.NonPublic | BindingFlags.Instance), null, given);
}
