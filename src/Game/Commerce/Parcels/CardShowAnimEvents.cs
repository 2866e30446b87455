namespace KeepTheLamp;

/// <summary>The clip of a parcel calls it at the moment of bursting.</summary>
public sealed class CardShowAnimEvents : Component
{
    public void ShowIndex() => ButtonEvents.Play(SoundManger.FX.GUI_award);
}
