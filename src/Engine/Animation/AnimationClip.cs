namespace KeepTheLamp.Engine;

/// <summary>Poses and events over time. Its moments are kept as shares of its length, from 0 to 1.</summary>
/// <param name="Length">In seconds.</param>
/// <param name="Stride">How far one round carries a walker: such a clip advances by distance. Otherwise 0.</param>
/// <param name="Events">In the order of time.</param>
internal sealed record AnimationClip(
    string Name, float Length, bool IsLoop, float Stride, Track[] Tracks, (float At, AnimationCall Call)[] Events);
