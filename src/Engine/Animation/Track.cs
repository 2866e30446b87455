namespace KeepTheLamp.Engine;

/// <summary>How one piece moves during one clip. Before its first key and after its last one it stands still.</summary>
internal sealed class Track(int piece, Track.Key[] keys)
{
    /// <param name="Ease">How the piece gets here from the key before; null for a jump.</param>
    public sealed record Key(float At, Pose Pose, Appearance Appearance, Ease? Ease);

    public int Piece => piece;

    /// <summary>The keys around a moment, and how much of the way between them is done.</summary>
    public (Key From, Key To, float Share) Around(float progress)
    {
        var next = 0;
        while (next < keys.Length && keys[next].At <= progress) next++;
        if (next == 0) return (keys[0], keys[0], 0);

        var from = keys[next - 1];
        if (next == keys.Length || keys[next] is not { Ease: { } ease } to) return (from, from, 0);
        return (from, to, ease.Apply((progress - from.At) / (to.At - from.At)));
    }
}
