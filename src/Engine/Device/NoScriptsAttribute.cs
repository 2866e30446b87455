namespace KeepTheLamp.Engine;

/// <summary>
/// Keeps scripts out: they can neither use nor replace it. For what opens files or lines to other machines, and for the
/// scripts' own bounds.
/// </summary>
[AttributeUsage(AttributeTargets.Class | AttributeTargets.Field | AttributeTargets.Property)]
public sealed class NoScriptsAttribute : Attribute;
