namespace KeepTheLamp;

/// <summary>Lets the events of an animation make sounds.</summary>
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
