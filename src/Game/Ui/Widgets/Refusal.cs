namespace KeepTheLamp;

/// <summary>Lets a greyed button shake its head when it is pressed, so that nobody wonders whether the press arrived.</summary>
public sealed class Refusal : Component, IPointerDown
{
    public Button button;

    private Tween? shaking;

    public void OnPointerDown(PointerEvent pointer)
    {
        if (button.interactable || shaking is { IsOver: false }) return;

        shaking = Transform.ShakeAngle(degrees: 2, swings: 4, seconds: 0.25f).Unscaled();
        if (SoundManger.instance != null) SoundManger.instance.RefuseTap();
    }
}
