namespace KeepTheLamp.Engine;

/// <summary>Something that an animator can be doing, and when it turns to it.</summary>
internal sealed class AnimationState(string name)
{
    public string Name => name;

    /// <summary>The first one whose conditions hold plays.</summary>
    public ClipChoice[] Choices { get; set; } = [];

    /// <summary>The index of the parameter that leads here.</summary>
    public int? Trigger { get; set; }

    /// <summary>Have to hold as well; without a trigger they lead here by themselves.</summary>
    public ParameterTest[] Conditions { get; set; } = [];

    /// <summary>Where it can be entered from; empty for anywhere.</summary>
    public AnimationState[] From { get; set; } = [];

    /// <summary>Cuts only loops and states that yield, and lets any other clip finish first.</summary>
    public bool Waits { get; set; }

    public bool Yields { get; set; }

    /// <summary>No trigger or condition leads out of it.</summary>
    public bool IsFinal { get; set; }

    /// <summary>Follows when the clip is over; without one, the last pose stays.</summary>
    public AnimationState? Next { get; set; }

    /// <summary>The seconds in which the pose before gives way.</summary>
    public float Blend { get; set; }

    public AnimationCall[] OnEnter { get; set; } = [];

    public AnimationCall[] OnExit { get; set; } = [];
}
