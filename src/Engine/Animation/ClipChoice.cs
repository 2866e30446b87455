namespace KeepTheLamp.Engine;

/// <summary>One of the clips that a state or layer may play.</summary>
internal sealed record ClipChoice(AnimationClip Clip, ParameterTest[] Conditions, float Speed = 1);
