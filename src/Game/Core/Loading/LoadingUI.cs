namespace KeepTheLamp;

/// <summary>Covers a change of scene that takes its time.</summary>
public sealed class LoadingUI : BaseUI
{
    public Text msgTF;

    protected override void OnActive()
    {
        base.OnActive();
        msgTF.text = TipsConfig.Instance.GetLoadingTips();
    }
}
