namespace KeepTheLamp;

/// <summary>Base of the dialogs that repair something at home. They show it before and after the repair, with the price.</summary>
public abstract class RepairDialogBasic : QBDialogBasic
{
    public Text titleTF;
    public Text descTF;
    public Nook before, after;
    public WorkPriceView priceView;
    public Button fixBtn;

    public override void Initialize() => AddBtnEvent(fixBtn, OnClickFixBtn);

    protected abstract void OnClickFixBtn();

    protected void Show(string workshopType, WorkPrice price)
    {
        var texts = QuillBoxFacade.I18N;
        titleTF.text = string.Format(texts.GetText("Dialog_FixWorkshop_01"), texts.NameOf(workshopType));
        descTF.text = texts.GetText(workshopType + "_FixDesc");
        priceView.Show(price);
        fixBtn.interactable = price.CanBePaid;
    }
}
