namespace KeepTheLamp.Engine;

/// <summary>Something that an animated object can be doing, such as walking, and the conditions under which it begins to.</summary>
internal sealed class AnimationState(string name)
{
    public string Name => name;

    /// <summary>The clips for this state. The first one whose conditions hold is played.</summary>
    public ClipChoice[] Choices { get; set; } = [];

    /// <summary>The index of the trigger that starts this state.</summary>
    public int? Trigger { get; set; }

    /// <summary>Have to hold together with the trigger. A state without a trigger starts as soon as they hold.</summary>
    public ParameterTest[] Conditions { get; set; } = [];

    /// <summary>The states from which this one can be entered; empty for all.</summary>
    public AnimationState[] From { get; set; } = [];

    /// <summary>Interrupts only loops and states with <see cref="Yields"/>, and lets any other clip finish first.</summary>
    public bool Waits { get; set; }

    public bool Yields { get; set; }

    /// <summary>No trigger or condition ends this state.</summary>
    public bool IsFinal { get; set; }

    /// <summary>The state that follows when the clip is over; without one, the last pose stays.</summary>
    public AnimationState? Next { get; set; }

    /// <summary>The seconds in which the pose before turns into that of this state.</summary>
    public float Blend { get; set; }

    public AnimationCall[] OnEnter { get; set; } = [];

    public AnimationCall[] OnExit { get; set; } = [];
}
