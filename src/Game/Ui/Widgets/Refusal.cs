namespace KeepTheLamp;

/// <summary>Shakes a grey button when it is pressed, so that the player sees that the press has arrived.</summary>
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
