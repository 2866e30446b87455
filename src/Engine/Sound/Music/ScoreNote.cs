namespace KeepTheLamp.Engine;

/// <summary>One note of a piece: who plays it, when and for how long in seconds, how high and how hard.</summary>
internal readonly record struct ScoreNote(ScorePlayer Player, float Start, float Length, float Tuning, float Force);

/// <summary>An instrument in its place in the band.</summary>
internal sealed class ScorePlayer(SoundPatch instrument, float gain, float pan, float room, int lowest)
{
    public SoundPatch Instrument => instrument;
    public float Gain => gain;
    public float Pan => pan;

    /// <summary>How much the hall hears of it.</summary>
    public float Room => room;

    /// <summary>The note from which this player counts the tones of a chord upwards.</summary>
    public int Lowest => lowest;
}
