namespace KeepTheLamp;

/// <summary>Called by the animation of a parcel at the moment when it opens.</summary>
public sealed class CardShowAnimEvents : Component
{
    public void ShowIndex() => ButtonEvents.Play(SoundManger.FX.GUI_award);
}
