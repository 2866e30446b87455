using System.Collections.Concurrent;

namespace KeepTheLamp.Engine;

/// <summary>Turns the patches and scores of the content folder into clips, each on its first use.</summary>
public sealed class SoundLibrary(ContentFolder content)
{
    private readonly ConcurrentDictionary<string, Lazy<AudioClip?>> clips = new(StringComparer.OrdinalIgnoreCase);

    /// <summary>The one clip of a path such as "Sound/Fx/GUI_Click"; null when there is none or it can't be read.</summary>
    public AudioClip? Load(string path) => clips.GetOrAdd(path, _ => new Lazy<AudioClip?>(() => LoadNew(path))).Value;

    /// <summary>Works clips out in the background, so that a fight doesn't have to wait for its first shot.</summary>
    public Task Prepare(IEnumerable<string> paths)
    {
        var wanted = paths.ToList();
        return Task.Run(() => wanted.ForEach(path => Load(path)));
    }

    private AudioClip? LoadNew(string path)
    {
        try
        {
            return Read(path);
        }
        catch (FormatException fault)
        {
            Log.Error(fault.Message);
            return null;
        }
    }

    /// <exception cref="FormatException">Names the file, the line and the fault.</exception>
    internal AudioClip? Read(string path)
    {
        if (content.Find(path, ".patch") != null) return ReadPatch(path).Render();
        if (content.Find(path, ".score") is not { } file) return null;

        var score = Score.Parse(Path.GetFileName(path), File.ReadAllText(file), name => ReadPatch("Sound/Instrument/" + name));
        return new AudioClip(score.Name, score.Length, loop => new MusicStream(score, loop));
    }

    private SoundPatch ReadPatch(string path) => content.Find(path, ".patch") is { } file
        ? SoundPatch.Parse(Path.GetFileName(path), File.ReadAllText(file))
        : throw new FormatException($"there is no {path}");
}
