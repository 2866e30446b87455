using System.Reflection;

namespace KeepTheLamp.Engine;

/// <summary>A template's wish to call a component's method, such as <c>onClick="BagDialog.OnClickCloseBtn"</c>.</summary>
public sealed class Binding
{
    private readonly MethodInfo method;
    private readonly object?[] arguments;

    public Binding(Component target, MethodInfo method, params object?[] arguments)
    {
        Target = target;
        this.method = method;
        this.arguments = arguments;
    }

    public Component Target { get; }

    public Binding For(Component target) => new(target, method, arguments);

    // Through reflection on purpose: a method that was patched meanwhile is still the one that is called.
    public void Call()
    {
        if (Target != null) method.Invoke(Target, BindingFlags.DoNotWrapExceptions, null, arguments, null);
    }
}
