namespace KeepTheLamp;

/// <summary>The button that opens the bag of the survival game.</summary>
public sealed class BagBtn : Component
{
    private const float PressedScale = 0.85f;
    private const float Seconds = 0.2f;

    public void OnTouch() => ScaleTo(PressedScale);

    public void OnUp() => ScaleTo(1);

    public void OnClickBagIcon() => QBDialogManger.Instance.PopDialog(DialogConfig.BagDialog);

    protected override void OnStart() => QBDialogManger.Instance.Prepare(DialogConfig.BagDialog);

    private void ScaleTo(float scale)
    {
        Transform.KillTweens();
        Transform.TweenScale(scale, Seconds).Unscaled();
    }
}
