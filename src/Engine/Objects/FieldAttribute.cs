namespace KeepTheLamp.Engine;

/// <summary>A property that is data like a public field: templates set it and copies carry it.</summary>
[AttributeUsage(AttributeTargets.Property)]
public sealed class FieldAttribute : Attribute;

/// <summary>A plain class whose public fields are data within a component's field or list; each copy gets its own.</summary>
[AttributeUsage(AttributeTargets.Class)]
public sealed class RecordAttribute : Attribute;
