using System.Reflection;

namespace KeepTheLamp.Engine;

/// <summary>
/// What an animation calls at a moment of a clip, such as "PlaySoundFx(Fist)". Every component of the animator's object that has a
/// public method of this name gets the call.
/// </summary>
public sealed class AnimationCall
{
    private readonly string text;
    private readonly string? argument;
    private readonly Dictionary<Type, (MethodInfo? Method, object[] Arguments)> receivers = [];

    internal AnimationCall(string text)
    {
        this.text = text;
        (Method, argument) = text.TrimEnd(')').Split('(', 2) is [var name, var value] ? (name, value is "" ? null : value) : (text, null);
    }

    public string Method { get; }

    /// <summary>Why components of these classes can't take the call; null when one of them can.</summary>
    public string? FindFault(IEnumerable<Type> components)
    {
        try
        {
            return components.Count(type => Receiver(type).Method != null) > 0 ? null : $"no component has a public method for {text}";
        }
        catch (FormatException fault)
        {
            return $"{text}: {fault.Message}";
        }
    }

    internal static void SendAll(AnimationCall[] calls, SceneObject to)
    {
        foreach (var call in calls) call.Send(to);
    }

    internal void Send(SceneObject to)
    {
        for (var i = 0; i < to.Components.Count; i++) Guard.Run(this, to.Components[i], static (call, component) => call.Send(component));
    }

    private void Send(Component to)
    {
        var (method, arguments) = Receiver(to.GetType());
        method?.Invoke(to, BindingFlags.DoNotWrapExceptions, null, arguments, null);
    }

    private (MethodInfo? Method, object[] Arguments) Receiver(Type type)
    {
        if (receivers.TryGetValue(type, out var known)) return known;

        var method = Array.Find(type.GetMethods(BindingFlags.Instance | BindingFlags.Public),
            method => method.Name == Method && method.GetParameters().Length == (argument is null ? 0 : 1));
        object[] arguments = method is null || argument is null
            ? []
            : [FieldValue.Parse(method.GetParameters()[0].ParameterType, argument)];
        return receivers[type] = (method, arguments);
    }
}
