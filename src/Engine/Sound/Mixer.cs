namespace KeepTheLamp.Engine;

/// <summary>
/// Mixes all playing sounds. The sound device fetches the mix on a thread of its own, and so do tests; without either the game simply goes
/// on in silence.
/// </summary>
public static class Mixer
{
    /// <summary>Pairs of samples a second.</summary>
    public const int Rate = 48000;

    // Volumes change from block to block: 5 ms are short enough to feel at once and long enough not to click.
    private const int BlockLength = 2 * 256;

    private const int MostSounds = 64;

    private static readonly Lock gate = new();
    private static readonly List<PlayingSound> sounds = [];
    private static readonly float[] block = new float[BlockLength];
    private static Limiter limiter = new();

    /// <summary>Sent with each clip that begins to play.</summary>
    public static event Action<AudioClip>? Begun;

    public static int Count
    {
        get { lock (gate) return sounds.Count; }
    }

    /// <param name="pan">-1 left, 1 right.</param>
    public static PlayingSound Play(AudioClip clip, float volume = 1f, bool loop = false, float pan = 0f)
    {
        var sound = new PlayingSound(clip, volume, loop, pan);
        lock (gate)
        {
            if (sounds.Count >= MostSounds) MakeRoom();
            sounds.Add(sound);
        }
        Begun?.Invoke(clip);
        return sound;
    }

    /// <summary>Fills the buffer with the next moments, left and right in turn, none above <see cref="Limiter.Ceiling"/>.</summary>
    public static void Fill(Span<float> stereo)
    {
        stereo.Clear();
        for (; stereo.Length > 0; stereo = stereo[Math.Min(BlockLength, stereo.Length)..])
        {
            var part = stereo[..Math.Min(BlockLength, stereo.Length)];
            lock (gate)
            {
                for (var i = sounds.Count - 1; i >= 0; i--)
                    if (!Add(sounds[i], part)) sounds.RemoveAt(i);
                limiter.Pass(part);
            }
        }
    }

    /// <summary>Ends everything at once, as when a test begins.</summary>
    public static void Clear()
    {
        lock (gate)
        {
            sounds.Clear();
            limiter = new Limiter();
        }
    }

    /// <returns>False when the sound has ended.</returns>
    private static bool Add(PlayingSound sound, Span<float> mix)
    {
        try
        {
            return sound.AddTo(mix, block.AsSpan(0, mix.Length));
        }
        catch (Exception fault)
        {
            // An exception on the thread of the sound device would end the whole program.
            World.Post(() => Log.Exception(fault));
            sound.Stop();
            return false;
        }
    }

    /// <summary>Removes sounds when there are too many. Without a sound device none ever ends by itself.</summary>
    private static void MakeRoom()
    {
        sounds.RemoveAll(static sound => !sound.IsPlaying);
        if (sounds.Count >= MostSounds) sounds.Remove(sounds.Find(static sound => !sound.IsLoop) ?? sounds[0]);
    }
}
