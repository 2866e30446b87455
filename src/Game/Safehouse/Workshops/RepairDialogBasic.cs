namespace KeepTheLamp;

/// <summary>Something at home is broken: how it looks now, how it will look, and what that takes.</summary>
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
