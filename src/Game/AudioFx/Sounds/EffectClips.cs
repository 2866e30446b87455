namespace KeepTheLamp;

/// <summary>The clips of the sound effects, by their names. Looking them up here makes no garbage.</summary>
public sealed class EffectClips
{
    private const string Folder = "Sound/Fx/";

    private readonly Dictionary<string, AudioClip?> clips = [];

    public AudioClip? Find(string name) => clips.GetValueOrDefault(name) ?? (clips[name] = Resources.Load<AudioClip>(Folder + name));

    /// <summary>Finds a clip by a name from a table. An empty name gives null, an unknown one also logs an error.</summary>
    public AudioClip? FindOrComplain(string name)
    {
        if (name == "") return null;

        var clip = Find(name);
        if (clip == null) Log.Error($"not found  Soundfile:{Folder}{name}");
        return clip;
    }

    /// <summary>Works out all effects before they are needed, since that would be felt in the middle of a fight.</summary>
    public IEnumerator<Wait> PrepareAll()
    {
        foreach (var fx in Enum.GetNames<SoundManger.FX>())
        {
            Find(fx)?.Prepare();
            yield return Wait.NextFrame;
        }
        foreach (var weapon in SoundConfig.Instance.weaponsound)
        {
            foreach (var name in new[] { weapon.sound_atk, weapon.sound_hit, weapon.sound_hit2 }) FindOrComplain(name)?.Prepare();
            yield return Wait.NextFrame;
        }
    }
}
