namespace KeepTheLamp;

/// <summary>The two lists of tasks with a reward.</summary>
public enum TaskClass { Daily = 1, Branch = 2 }
