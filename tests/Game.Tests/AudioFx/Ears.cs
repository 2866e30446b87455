namespace KeepTheLamp.Tests.AudioFx;

/// <summary>Remembers the names of all sounds that begin, until it is disposed of.</summary>
public sealed class Ears : IDisposable
{
    public Ears() => Mixer.Begun += Note;

    public List<string> Heard { get; } = [];

    public void Dispose() => Mixer.Begun -= Note;

    private void Note(AudioClip clip) => Heard.Add(clip.Name);
}
