namespace KeepTheLamp.Engine;

/// <summary>A clip laid over that of the state and in step with it, such as arms that hold a gun while the legs walk.</summary>
/// <param name="States">The states in which the layer shows; empty for all.</param>
/// <param name="Adds">Its poses are added to those below, instead of replacing them.</param>
/// <param name="Weight">The index of the parameter that says how strongly the layer shows, from 0 to 1.</param>
internal sealed record AnimationLayer(ClipChoice[] Choices, AnimationState[] States, bool Adds, int? Weight)
{
    public bool ShowsIn(AnimationState state) => States.Length == 0 || Array.IndexOf(States, state) >= 0;
}
