namespace KeepTheLamp;

/// <summary>The talk with Old Wick, which leads to the rebuilding of weapons.</summary>
public sealed class ReformTalkUI : BaseUI
{
    public Button reformBtn;
    public Button mysticalBtn;
    public Button closeBtn;

    protected override void AddUIEvent()
    {
        AddBtnEvent(reformBtn, OnClickReform);
        AddBtnEvent(mysticalBtn, () => TipsMgr.Instance.OpenTips(LanguageConfig.Instance.GetUIStr("ReformUI5")));
        AddBtnEvent(closeBtn, Close);
    }

    private void OnClickReform()
    {
        Close();
        UIMgr.Instance.Open<ReformUI>();
    }
}
