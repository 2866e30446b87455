/*
 * Tells the interpreter how to read, set and print game objects that a script holds. Show wraps an
 * object together with a descriptor shared by its class. Index and SetIndex then lead either to
 * the indexer of the class or to its ScriptMembers, and run inside Guarded. ScriptClass inherits
 * this path and changes OwnerOf, so that it reaches static members.
 */
using System.Reflection;
using MoonSharp.Interpreter;
using MoonSharp.Interpreter.Interop;

namespace KeepTheLamp;

/// <summary>Shows objects of one class to scripts: <c>thing.field</c>, <c>thing:Method()</c>, <c>list[0]</c>, <c>map["key"]</c>.</summary>
[NoScripts]
internal class ScriptObject(Type type) : IUserDataDescriptor
{
    private static readonly Dictionary<Type, ScriptObject> known = [];

    private readonly ScriptMembers members = ScriptMembers.Of(type);
    /// <summary>
    /// An array type shows no indexer of its own to reflection, so that of IList is taken. Null
    /// means that brackets hold a member name.
    /// </summary>
    private readonly PropertyInfo? elements = Array.Find(
        (type.IsArray ? typeof(IList<>).MakeGenericType(type.GetElementType()!) : type).GetProperties(),
        property => property.GetIndexParameters().Length == 1 && ScriptAccess.IsOpen(type));

    public string Name => type.Name;

    public Type Type => type;

    public static DynValue Show(object thing)
    {
        // The runtime class counts, not the declared one. A struct arrives boxed, so setting its
        // field changes this box and not the place it was read from.
        if (!known.TryGetValue(thing.GetType(), out var descriptor))
            known[thing.GetType()] = descriptor = new ScriptObject(thing.GetType());
        return UserData.Create(thing, descriptor);
    }

    /// <summary>
    /// Direct indexing is the form with a dot or colon: map.Count reads the property, map["Count"]
    /// looks for a key. Without an indexer, brackets name a member, as in
    /// cook["Serve&lt;Soup&gt;"].
    /// </summary>
    public DynValue Index(Script script, object obj, DynValue index, bool isDirectIndexing) => Guarded(() =>
        !isDirectIndexing && elements != null
            ? ScriptMembers.Call([elements.GetMethod!], obj, [index])
            : members.Get(OwnerOf(obj), index.CastToString()));

    public bool SetIndex(Script script, object obj, DynValue index, DynValue value, bool isDirectIndexing)
    {
        Guarded(() =>
        {
            // A compiled indexer setter takes the index first and the value last.
            if (!isDirectIndexing && elements != null) return ScriptMembers.Call([elements.SetMethod!], obj, [index, value]);
            members.Set(OwnerOf(obj), index.CastToString(), value);
            return DynValue.Void;
        });
        return true;
    }

    public virtual DynValue? MetaIndex(Script script, object obj, string metaname) => null;

    public string AsString(object obj) => obj.ToString() ?? "";

    public bool IsTypeCompatible(Type wanted, object obj) => wanted.IsInstanceOfType(obj);

    /// <summary>The object on which members are called; null for static ones.</summary>
    protected virtual object? OwnerOf(object shown) => shown;

    /// <summary>Turns any exception into one that the interpreter knows, since it can't be used any more after others.</summary>
    public static DynValue Guarded(Func<DynValue> work)
    {
        // Interpreter exceptions pass unchanged, which keeps their position in the script and lets
        // HotFixes take back one fix instead of all.
        try
        {
            return work();
        }
        catch (Exception fault) when (fault is not InterpreterException)
        {
            throw new ScriptRuntimeException($"{fault.GetType().Name}: {fault.Message}");
        }
    }
}
