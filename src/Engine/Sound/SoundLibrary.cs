using System.Collections.Concurrent;

namespace KeepTheLamp.Engine;

/// <summary>Turns the patches and scores of the content folder into clips, each on its first use.</summary>
public sealed class SoundLibrary(ContentFolder content)
{
    private readonly ConcurrentDictionary<string, Lazy<AudioClip?>> clips = new(StringComparer.OrdinalIgnoreCase);

    /// <summary>The one clip of a path such as "Sound/Fx/GUI_Click"; null when there is none or it can't be read.</summary>
    public AudioClip? Load(string path) => clips.GetOrAdd(path, _ => new Lazy<AudioClip?>(() => Read(path))).Value;

    /// <summary>Works clips out in the background, so that a fight doesn't have to wait for its first shot.</summary>
    public Task Prepare(IEnumerable<string> paths)
    {
        var wanted = paths.ToList();
        return Task.Run(() => wanted.ForEach(path => Load(path)));
    }

    private AudioClip? Read(string path)
    {
        try
        {
            if (content.Find(path, ".patch") is { } patch) return SoundPatch.Parse(Path.GetFileName(path), File.ReadAllText(patch)).Render();
            return null;
        }
        catch (FormatException fault)
        {
            Log.Error(fault.Message);
            return null;
        }
    }
}
