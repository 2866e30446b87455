namespace KeepTheLamp;

/// <summary>The screen that covers a long change of scene, with a bar for the progress.</summary>
public sealed class LoadingUI : BaseUI
{
    public Text msgTF;

    protected override void OnActive()
    {
        base.OnActive();
        msgTF.text = TipsConfig.Instance.GetLoadingTips();
    }
}
