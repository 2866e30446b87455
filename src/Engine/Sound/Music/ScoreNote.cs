namespace KeepTheLamp.Engine;

/// <summary>One note of a piece: who plays it, when and for how long in seconds, how high and how hard.</summary>
internal readonly record struct ScoreNote(ScorePlayer Player, float Start, float Length, float Tuning, float Force);

/// <summary>A player of a score: an instrument with its loudness and its place between left and right.</summary>
internal sealed class ScorePlayer(SoundPatch instrument, float gain, float pan, float room, int lowest)
{
    public SoundPatch Instrument => instrument;
    public float Gain => gain;
    public float Pan => pan;

    /// <summary>How much echo of the room the instrument has.</summary>
    public float Room => room;

    /// <summary>The note from which this player counts the tones of a chord upwards.</summary>
    public int Lowest => lowest;
}
