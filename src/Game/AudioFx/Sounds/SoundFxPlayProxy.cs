namespace KeepTheLamp;

/// <summary>Plays one sound effect, and goes back to its pool when it is over.</summary>
public sealed class SoundFxPlayProxy : Component
{
    private AudioSource audioPlayer;
    private int volumeLevel;
    private string clipName = "";
    private bool isOver = true;
    private bool isCounted;
    private int round;
    private double endsAt;

    /// <param name="level">How far away it is, as <see cref="SoundManger.GetVolumeLevel"/> says.</param>
    /// <param name="loop">Whether it repeats until <see cref="Stop"/>.</param>
    /// <param name="pan">-1 left, 1 right.</param>
    /// <param name="takesPlace">Whether it counts for the limits of sounds that play at once.</param>
    public void PlayFx(AudioClip? clip, float volume, int level, bool loop, float pan = 0, bool takesPlace = false)
    {
        if (clip == null)
        {
            GeneralUtils.QBRecylseToPool(SceneObject);
            return;
        }

        volumeLevel = level;
        clipName = clip.Name;
        isOver = false;
        isCounted = takesPlace;
        round = SoundManger.instance.Round;
        SoundManger.instance.ClipCount++;

        audioPlayer.clip = clip;
        audioPlayer.volume = SoundConfig.Instance.GetSoundVolume(clipName) * volume;
        audioPlayer.loop = loop;
        audioPlayer.pan = pan;
        audioPlayer.Play();
        endsAt = loop ? double.MaxValue : Time.Now + clip.Length;
    }

    public void Stop()
    {
        audioPlayer.Stop();
        OnFxPlayFinish();
    }

    public void OnFxPlayFinish()
    {
        if (isOver) return;

        isOver = true;
        if (round == SoundManger.instance.Round)
        {
            SoundManger.instance.ClipCount--;
            if (isCounted) SoundManger.instance.UpdateLimitList(clipName, volumeLevel);
        }
        GeneralUtils.QBRecylseToPool(SceneObject);
    }

    protected override void OnCreate() => audioPlayer = GetComponent<AudioSource>()!;

    // In each frame and not by a routine, which would be garbage for each of the dozens of sounds that a crowd makes in a second.
    protected override void OnFrame()
    {
        if (Time.Now >= endsAt) OnFxPlayFinish();
    }
}
