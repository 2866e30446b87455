namespace KeepTheLamp.Engine;

/// <summary>Some bars that belong together. A part shorter than the others begins again until they have finished.</summary>
internal sealed class ScoreSection
{
    private readonly List<(ScorePlayer Player, List<string> Bars)> parts = [];
    private readonly List<Chord[]> chords = [];
    private readonly float from;
    private readonly float to;

    /// <param name="loudness">"0.8", or "0.4&gt;1" for growing.</param>
    /// <exception cref="FormatException"/>
    public ScoreSection(string loudness)
    {
        var ends = loudness.Split('>');
        from = FieldValue.Number(ends[0]);
        to = FieldValue.Number(ends[^1]);
    }

    public int Bars => Math.Max(chords.Count, parts.Count == 0 ? 0 : parts.Max(part => part.Bars.Count));

    /// <exception cref="FormatException"/>
    public void AddChords(IEnumerable<string> bars)
    {
        foreach (var bar in bars)
            chords.Add(bar == "%" ? chords[^1] : bar.Split(' ', StringSplitOptions.RemoveEmptyEntries).Select(Chord.Parse).ToArray());
    }

    /// <summary>Adds bars to what the player already has here.</summary>
    public void AddBars(ScorePlayer player, IEnumerable<string> bars)
    {
        var part = parts.Find(part => part.Player == player).Bars;
        if (part == null) parts.Add((player, part = []));
        foreach (var bar in bars) part.Add(bar == "%" ? part[^1] : bar);
    }

    /// <exception cref="FormatException"/>
    public IEnumerable<ScoreNote> Notes(float start, float secondsPerBar, int higher) =>
        parts.SelectMany(part => Notes(part.Player, part.Bars, start, secondsPerBar, higher));

    private IEnumerable<ScoreNote> Notes(ScorePlayer player, List<string> bars, float start, float secondsPerBar, int higher)
    {
        // Small random differences, as with people: notes come a little late, vary in force, and those of a chord follow one another.
        const float Slack = 0.011f;
        var hand = new SoundNoise((uint)(start * 10f) + (uint)bars.Count);
        var sounding = new List<ScoreNote>();
        foreach (var (place, length, word) in Words(bars))
        {
            if (word == ".")
            {
                for (var i = 0; i < sounding.Count; i++)
                    sounding[i] = sounding[i] with { Length = sounding[i].Length + length * secondsPerBar };
                continue;
            }

            foreach (var note in sounding) yield return note;
            sounding.Clear();
            if (word == "-") continue;

            var force = from + (to - from) * place / Bars;
            if (word.EndsWith('!')) force *= 1.3f;
            if (word.EndsWith('?')) force *= 0.6f;
            var moment = start + place * secondsPerBar;
            foreach (var tone in word.TrimEnd('!', '?').Split('+'))
            {
                moment += Slack * hand.Next();
                sounding.Add(new ScoreNote(
                    player, moment, length * secondsPerBar, Tuning(player, tone, place, higher), force * (0.92f + 0.16f * hand.Next())));
            }
        }
        foreach (var note in sounding) yield return note;
    }

    /// <summary>
    /// Each note as it is written, with its place and length in bars. The words of a bar share its time evenly, and notes joined like
    /// "a4_b4" share the time of one word.
    /// </summary>
    private IEnumerable<(float Place, float Length, string Word)> Words(List<string> bars)
    {
        for (var bar = 0; bar < Bars; bar++)
        {
            var words = bars[bar % bars.Count].Split(' ', StringSplitOptions.RemoveEmptyEntries);
            for (var i = 0; i < words.Length; i++)
            {
                var shared = words[i].Split('_');
                var length = 1f / words.Length / shared.Length;
                for (var j = 0; j < shared.Length; j++) yield return (bar + (float)i / words.Length + j * length, length, shared[j]);
            }
        }
    }

    /// <param name="tone">A note ("a4"), a tone of the chord ("1", "2"), its root ("r", "r7" 7 half tones
    /// above), or "x" for a drum.</param>
    private float Tuning(ScorePlayer player, string tone, float place, int higher)
    {
        if (tone == "x") return 1f;
        if (tone.StartsWith('r'))
            return ScoreText.Tuning(
                ChordAt(place).RootFrom(player.Lowest) + (tone.Length > 1 ? (int)FieldValue.Number(tone[1..]) : 0) + higher);
        if (char.IsAsciiDigit(tone[0]))
            return ScoreText.Tuning(ChordAt(place).ToneFrom(player.Lowest, (int)FieldValue.Number(tone)) + higher);
        return ScoreText.Tuning(ScoreText.Note(tone) + higher);
    }

    private Chord ChordAt(float place)
    {
        if (chords.Count == 0) throw new FormatException("the section has no chords");

        var bar = chords[(int)place % chords.Count];
        return bar[(int)((place - MathF.Floor(place)) * bar.Length + 0.001f)];
    }
}
