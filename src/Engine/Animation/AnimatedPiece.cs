namespace KeepTheLamp.Engine;

/// <summary>What a clip can change about a piece.</summary>
[Flags]
internal enum PieceChanges
{
    None = 0, Angle = 1, Position = 2, Scale = 4, Depth = 8, Alpha = 16, Color = 32, Active = 64, Picture = 128,
    Appearance = Alpha | Color | Active | Picture,
}

/// <summary>One of the objects that a state machine moves, such as a hand or a hat.</summary>
/// <param name="path">From the machine's root; empty for the root itself.</param>
/// <param name="pin">The index of the piece beside it that carries it, as if it hung on that one.</param>
internal sealed class AnimatedPiece(string name, string path, int? pin = null)
{
    /// <summary>For a foot: the index of the shin that has to follow it.</summary>
    public int? Bends { get; init; }

    public string Name => name;

    public string Path => path;

    public int? Pin => pin;

    /// <summary>What the clips of the machine change about this piece. All else is left to the code.</summary>
    public PieceChanges Changes { get; set; } = pin is null ? PieceChanges.None : PieceChanges.Angle | PieceChanges.Position;

    public SceneObject? FindBelow(SceneObject? root) => path == "" ? root : root?.Find(path);
}
