namespace KeepTheLamp;

/// <summary>The clips of the sound effects. They are kept by name, or every step of a crowd would put a path together.</summary>
public sealed class EffectClips
{
    private const string Folder = "Sound/Fx/";

    private readonly Dictionary<string, AudioClip?> clips = [];

    public AudioClip? Find(string name) => clips.GetValueOrDefault(name) ?? (clips[name] = Resources.Load<AudioClip>(Folder + name));

    /// <summary>For a name out of a table, where an empty one means silence and an unknown one is an error.</summary>
    public AudioClip? FindOrComplain(string name)
    {
        if (name == "") return null;

        var clip = Find(name);
        if (clip == null) Log.Error($"not found  Soundfile:{Folder}{name}");
        return clip;
    }

    /// <summary>A sound is worked out on its first use. In the middle of a fight that would be felt, so it is done before.</summary>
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
