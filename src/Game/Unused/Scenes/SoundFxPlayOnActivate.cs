namespace KeepTheLamp;

public sealed class SoundFxPlayOnActivate : Component
{
    public SoundManger.FX fx;

    protected override void OnActive() => SoundManger.instance.PlayFX(fx, Transform.Position);
}
