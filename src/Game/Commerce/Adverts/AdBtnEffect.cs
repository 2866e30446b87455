namespace KeepTheLamp;

/// <summary>Lets an advert button pulse, also while the game is paused.</summary>
public sealed class AdBtnEffect : Component
{
    public float largest = 1.15f;
    public float seconds = 0.3f;

    protected override void OnStart() =>
        Transform.TweenScale(largest, seconds).Ease(Ease.InCubic).Rounds(-1, swingBack: true).Unscaled();
}
