/*
 * Works a score out in blocks of 64 pairs, however many samples Read is asked for; what the caller
 * doesn't take of a block waits for the next call. For each block, PlayBlock first lets BeginNotes
 * add the voices that are due, then sums the voices and passes their share to the room. The clock
 * now counts pairs from the very beginning and runs on when a round repeats.
 */
namespace KeepTheLamp.Engine;

/// <summary>
/// Plays a score. Notes that still sound at the end of a round go on in the next one, so that the music repeats without a gap.
/// </summary>
internal sealed class MusicStream(Score score, bool loop) : ISoundStream
{
    // In samples. A note begins up to one block late, and nobody hears 1.3 ms.
    private const int BlockLength = 64;

    private readonly Reverb hall = new(score.RoomSeconds, score.RoomDark);
    private readonly List<Sounding> sounding = [];
    private readonly float[] block = new float[2 * BlockLength];
    private readonly float[] toHall = new float[2 * BlockLength];
    private readonly float[] voice = new float[2 * BlockLength];
    private readonly long roundLength = (long)(score.Length * Mixer.Rate);
    /// <summary>
    /// Counts single floats, not pairs, still to be copied from the end of the block.
    /// </summary>
    private int unread;
    private int next;
    private long now;
    private long roundStart;
    private uint played;

    public int Read(Span<float> stereo)
    {
        var written = 0;
        while (written < stereo.Length)
        {
            if (unread == 0)
            {
                // Without a loop the stream runs on for RoomSeconds after the round, so that the
                // last echo isn't cut off.
                if (!loop && now > roundLength + score.RoomSeconds * Mixer.Rate) break;
                PlayBlock();
                unread = block.Length;
            }
            var count = Math.Min(unread, stereo.Length - written);
            block.AsSpan(block.Length - unread, count).CopyTo(stereo[written..]);
            unread -= count;
            written += count;
        }
        return written;
    }

    private void PlayBlock()
    {
        BeginNotes();
        Array.Clear(block);
        Array.Clear(toHall);
        for (var i = sounding.Count - 1; i >= 0; i--)
        {
            var note = sounding[i];
            if (now >= note.End) note.Voice.Release();

            Array.Clear(voice);
            if (!note.Voice.AddTo(voice))
            {
                // The order of voices doesn't matter, so the last one fills the gap. Going
                // backwards, that one has already had its turn in this block.
                sounding[i] = sounding[^1];
                sounding.RemoveAt(sounding.Count - 1);
            }
            for (var j = 0; j < voice.Length; j++)
            {
                block[j] += voice[j];
                toHall[j] += voice[j] * note.Room;
            }
        }
        hall.Answer(toHall, block, 1f);
        foreach (ref var sample in block.AsSpan()) sample *= score.Gain;
        now += BlockLength;
    }

    private void BeginNotes()
    {
        while (true)
        {
            if (next == score.Notes.Count)
            {
                if (!loop || now < roundStart + roundLength) return;
                // Adds the exact length instead of taking now, so that rounding to blocks doesn't
                // add up. A round of 96010 pairs is noticed at 96064, yet the next one counts from
                // 96010.
                roundStart += roundLength;
                next = 0;
            }

            var note = score.Notes[next];
            var start = roundStart + (long)(note.Start * Mixer.Rate);
            // The notes are sorted by start, so none after this one is due either.
            if (start > now) return;

            next++;
            var end = start + (long)(note.Length * 0.97f * Mixer.Rate);
            foreach (var voice in note.Player.Instrument.Play(++played, note.Tuning, note.Force * note.Player.Gain, note.Player.Pan))
                sounding.Add(new Sounding(voice, end, note.Player.Room));
        }
    }

    private readonly record struct Sounding(LayerVoice Voice, long End, float Room);
}
