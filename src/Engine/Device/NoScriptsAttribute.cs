namespace KeepTheLamp.Engine;

/// <summary>
/// Hot-fix scripts can neither use nor replace what has this attribute. For what opens files or lines to other machines, for whatever
/// their paths and addresses pass through, for what makes or fills objects of any class, and for the scripts' own bounds.
/// </summary>
[AttributeUsage(
    AttributeTargets.Class | AttributeTargets.Struct | AttributeTargets.Method | AttributeTargets.Field | AttributeTargets.Property)]
public sealed class NoScriptsAttribute : Attribute;
