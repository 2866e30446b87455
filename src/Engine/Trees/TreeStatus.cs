namespace KeepTheLamp.Engine;

/// <summary>What a task answers to a tick.</summary>
public enum TreeStatus { Inactive, Failure, Success, Running }
