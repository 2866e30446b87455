namespace KeepTheLamp;

/// <summary>Plays sounds for the events of an animation.</summary>
public sealed class SoundFxAnimatorProxy : Component
{
    public bool isWorking = true;
    public bool useDistance = true;

    public void PlaySoundFx(SoundManger.FX fx)
    {
        if (!isWorking) return;

        if (useDistance) SoundManger.instance.PlayFX(fx, Transform.Position);
        else SoundManger.instance.PlayFX(fx);
    }
}
