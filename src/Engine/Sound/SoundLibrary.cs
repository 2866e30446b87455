using System.Text;

namespace KeepTheLamp.Engine;

/// <summary>
/// Reads patches and scores, and keeps them beyond scene changes. Else the first moments of every scene would go
/// into working out the same sounds again.
/// </summary>
internal static class SoundLibrary
{
    private static readonly Dictionary<(string Path, string Text), AudioClip> clips = [];

    /// <exception cref="FormatException"/>
    public static AudioClip ReadEffect(string path, byte[] bytes) => Read(path, bytes, text =>
    {
        var patch = SoundPatch.Parse(path + ".patch", text);
        patch.CheckItEnds();
        return new AudioClip([.. Enumerable.Range(0, patch.Takes).Select(take => (Func<float[]>)(() => patch.Render(take)))]);
    });

    /// <exception cref="FormatException"/>
    public static AudioClip ReadMusic(string path, byte[] bytes) => Read(path, bytes, text =>
    {
        var score = Score.Parse(path + ".score", text, FindInstrument);
        return new AudioClip(score.Length, loop => new MusicStream(score, loop));
    });

    private static AudioClip Read(string path, byte[] bytes, Func<string, AudioClip> make)
    {
        var text = Encoding.UTF8.GetString(bytes);
        if (!clips.TryGetValue((path, text), out var clip)) clips[(path, text)] = clip = make(text);
        return clip;
    }

    /// <param name="name">An instrument, or with its folder any other sound: "Fx/OpenDoor".</param>
    private static SoundPatch FindInstrument(string name)
    {
        var path = "Sound/" + (name.Contains('/') ? name : "Instrument/" + name);
        return Resources.ReadText(path, ".patch") is { } text
            ? SoundPatch.Parse(path + ".patch", text)
            : throw new FormatException($"there is no instrument \"{name}\"");
    }
}
