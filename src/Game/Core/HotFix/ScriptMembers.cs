/*
 * Gives scripts access to the members of a class by name, through reflection. Get and Set look the
 * name up with Member, which remembers what Find found in the class and its open base classes, and
 * ScriptValue converts the values in both directions. Call picks an overload by trying to convert
 * the arguments; the indexers of ScriptObject, the constructors of ScriptClass and the delegates
 * of ScriptValue go through it as well.
 */
using System.Reflection;
using MoonSharp.Interpreter;

namespace KeepTheLamp;

/// <summary>The fields, properties and methods of one class, private ones included, as scripts use them.</summary>
[NoScripts]
internal sealed class ScriptMembers
{
    /// <summary>
    /// Stays filled when the hot fixes are taken back, so a later script room uses the same
    /// lookups.
    /// </summary>
    private static readonly Dictionary<Type, ScriptMembers> known = [];

    private readonly Type type;
    /// <summary>
    /// Holds a field, a property, a nested type or an array of methods. Null is stored for a name
    /// without an open member, so that the search isn't repeated.
    /// </summary>
    private readonly Dictionary<string, object?> members = [];

    private ScriptMembers(Type type) => this.type = type;

    public static ScriptMembers Of(Type type)
    {
        if (!known.TryGetValue(type, out var members)) known[type] = members = new ScriptMembers(type);
        return members;
    }

    /// <summary>
    /// The signal case has to come first, since a signal is also a field and would else be shown as
    /// a plain object. A method isn't called here: the script gets a callback, which chooses the
    /// overload once the arguments are known. It needs its own Guarded, because it runs after the
    /// one around Index has ended.
    /// </summary>
    public DynValue Get(object? self, string name) => Member(name) switch
    {
        _ when SignalIn(self, name) is { } signal => ScriptValue.ToScript(signal.All),
        FieldInfo field => ScriptValue.ToScript(field.GetValue(self)),
        PropertyInfo { GetMethod: { } get } => Call([get], self, []),
        MethodBase[] methods => DynValue.NewCallback((_, given) => ScriptObject.Guarded(() => CallAny(methods, given.GetArray()))),
        Type inner => ScriptClass.Show(inner),
        _ => throw new ScriptRuntimeException($"{type.Name} has no \"{name}\" for scripts"),
    };

    public void Set(object? self, string name, DynValue value)
    {
        // Nil converts to a null delegate. If the field itself holds null, there is no signal to
        // fill, and the next branch sets the field.
        if (SignalIn(self, name) is { } signal) signal.All = (Delegate?)ScriptValue.FromScript(value, signal.Kind);
        else if (Member(name) is FieldInfo field) field.SetValue(self, ScriptValue.FromScript(value, field.FieldType));
        else if (Member(name) is PropertyInfo { SetMethod: { } set }) Call([set], self, [value]);
        else throw new ScriptRuntimeException($"{type.Name} has no \"{name}\" that can be set");
    }

    /// <summary>Calls the first of these methods that takes the given arguments.</summary>
    public static DynValue Call(MethodBase[] methods, object? self, DynValue[] given)
    {
        // The order decides when several overloads fit. A script's 1 converts to int and to float,
        // so the first of the two is called, while 1.5 fits only the float.
        foreach (var method in methods)
        {
            if (!TryFromScript(given, method.GetParameters(), out var arguments)) continue;

            // Without the wrapping, Guarded sees the method's own exception and can report its
            // type and message, and an interpreter exception from a nested script call stays
            // recognisable.
            var result = method is ConstructorInfo constructor
                ? constructor.Invoke(BindingFlags.DoNotWrapExceptions, null, arguments, null)
                : method.Invoke(self, BindingFlags.DoNotWrapExceptions, null, arguments, null);
            return ScriptValue.ToScript(result);
        }
        throw new ScriptRuntimeException(
            $"{MethodNames.Of(methods[0])} doesn't take ({string.Join(", ", given.Select(value => value.ToPrintString()))})");
    }

    // In "thing:Method(1)" the thing is the first argument, in "game.Thing.Method(1)" it isn't.
    private static DynValue CallAny(MethodBase[] methods, DynValue[] given) =>
        methods[0].IsStatic ? Call(methods, null, given)
        : given is [{ Type: DataType.UserData } self, ..] ? Call(methods, self.UserData.Object, given[1..])
        : throw new ScriptRuntimeException($"call {methods[0].Name} with a colon");

    /// <summary>
    /// Fills the parameters by position. For (int times, bool quick = false), one argument 2 gives
    /// [2, false], and no argument fails, as times has no default. An explicit nil isn't an absent
    /// argument: (2, nil) fails, since a bool can't be null.
    /// </summary>
    private static bool TryFromScript(DynValue[] given, ParameterInfo[] parameters, out object?[] arguments)
    {
        arguments = new object?[parameters.Length];
        if (given.Length > parameters.Length) return false;

        foreach (var parameter in parameters)
        {
            var place = parameter.Position;
            if (place < given.Length)
            {
                if (!ScriptValue.TryFromScript(given[place], parameter.ParameterType, out arguments[place])) return false;
            }
            else if (parameter.HasDefaultValue) arguments[place] = parameter.DefaultValue;
            else return false;
        }
        return true;
    }

    // A script sees a signal as one function that calls all listeners. It can set another function, or nil, in place of them.
    private IListeners? SignalIn(object? self, string name) =>
        Member(name) is FieldInfo field && field.FieldType.IsAssignableTo(typeof(IListeners)) ? (IListeners?)field.GetValue(self) : null;

    private object? Member(string name)
    {
        if (!members.TryGetValue(name, out var member)) members[name] = member = Find(name);
        return member;
    }

    // Without the members that every object has, such as GetType, which would open the way to reflection.
    private object? Find(string name)
    {
        var methods = new List<MethodBase>();
        var (plainName, types) = MethodNames.Split(name);
        // Own leaves out inherited members, so each level is searched by itself, from the class
        // upwards. The walk ends at the first closed class, and nothing above it is reached.
        for (var at = type; at != null && at != typeof(object) && ScriptAccess.IsOpen(at); at = at.BaseType)
        {
            // A field, property or nested type ends the search even if it is closed, so a closed
            // member also hides one of the same name further up.
            if (at.GetField(name, ScriptAccess.Own) is { } field) return ScriptAccess.IsOpen(field) ? field : null;
            if (at.GetProperty(name, ScriptAccess.Own) is { } property) return ScriptAccess.IsOpen(property) ? property : null;
            if (at.GetNestedType(name, ScriptAccess.Own) is { } inner) return ScriptAccess.IsOpen(inner) ? inner : null;
            // Methods are gathered from all levels reached, those of the derived class first, so
            // Call tries them first. "Serve<Soup>" keeps only methods with one type parameter and
            // fills it in; a plain name leaves generic methods out.
            methods.AddRange(at.GetMethods(ScriptAccess.Own)
                .Where(method => method.Name == plainName && method.GetGenericArguments().Length == types.Length && ScriptAccess.IsOpen(method))
                .Select(method => types.Length == 0 ? method : method.MakeGenericMethod(types)));
        }
        return methods.Count > 0 ? methods.ToArray() : null;
    }
}
