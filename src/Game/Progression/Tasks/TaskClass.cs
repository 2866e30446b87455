namespace KeepTheLamp;

/// <summary>Which list a task that pays belongs to.</summary>
public enum TaskClass { Daily = 1, Branch = 2 }
