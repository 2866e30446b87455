namespace KeepTheLamp.Engine;

/// <summary>The answer of a task to a tick. Inactive is that of a task that hasn't run yet.</summary>
public enum TreeStatus { Inactive, Failure, Success, Running }
