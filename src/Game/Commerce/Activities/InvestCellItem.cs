namespace KeepTheLamp;

/// <summary>The row of one such sum, with its present. Its lamp is on when the sum is reached.</summary>
public sealed class InvestCellItem : Component
{
    public OfferCard card;
    public Shortcut shortcut;
    public SceneObject keyCap;
    public SceneObject litLamp;
    public SceneObject takenImg;
    public SceneObject progressObj;
    public Image progressBar;
    public Text progressText;

    public void Show(Activities activities, ActivityBaseData step, bool hasKey)
    {
        var (title, desc, sum) = activities.InvestStep(step.id)!.Value;
        card.SetTexts(title, desc);
        card.goods.Show(activities.CellsOf(ActivityType.Invest, step.id));
        card.Ready(QuillBoxFacade.I18N.GetText("ActivityListUI_Take"), () => activities.OnGetGiftRequest(ActivityType.Invest, step.id));
        card.button.SceneObject.SetActive(step.ntype == ActivityState.Ready);
        shortcut.enabled = hasKey;
        keyCap.SetActive(hasKey);
        litLamp.SetActive(step.ntype is ActivityState.Ready or ActivityState.Taken);
        takenImg.SetActive(step.ntype == ActivityState.Taken);
        progressObj.SetActive(step.ntype == ActivityState.Unpaid);
        progressBar.fillAmount = Math.Min(1, (float)activities.TotalPay / sum);
        progressText.text = Invariant($"{activities.TotalPay}/{sum}");
    }
}
