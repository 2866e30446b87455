namespace KeepTheLamp.Engine;

/// <summary>A clip laid over that of the state and in step with it, such as arms that hold a gun while the legs walk.</summary>
/// <param name="States">Where it shows; empty for everywhere.</param>
/// <param name="Adds">Its poses are added to those below, instead of replacing them.</param>
/// <param name="Weight">The index of the parameter that says how much of it shows.</param>
internal sealed record AnimationLayer(ClipChoice[] Choices, AnimationState[] States, bool Adds, int? Weight)
{
    public bool ShowsIn(AnimationState state) => States.Length == 0 || Array.IndexOf(States, state) >= 0;
}
