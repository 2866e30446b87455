/*
 * Shows one choice of sleep for the bed's level and reports the click. WorkshopSleepListCp calls
 * Refresh, which also stores the dialog that the click closes, so it must run before a click. The
 * mediator gives the gains and takes the price.
 */
namespace KeepTheLamp;

/// <summary>The button for one length of sleep, with the health and stamina that it gives and the food that it costs.</summary>
public sealed class WorkshopSleepInfoCellRender : Component
{
    public int index;
    public SceneObject normalGroup;
    public Text msg1TF;
    public Text bloodTF, energyTF;
    public Image bloodBar, energyBar;
    public Text hungryCostTF;
    public Text levelLockTF;
    public Button sleepBtn;

    private BedWorkshopDialog owner;

    public void Refresh(BedWorkshopDialog dialog)
    {
        owner = dialog;
        var (texts, isBroken) = (QuillBoxFacade.I18N, dialog.Level < 1);
        var sleep = isBroken ? null : MetaWorkshopConfig.instance.GetSleepInfoByLevelAndIndex(dialog.Level, index);
        // A broken bed shows that level 1 is needed. A working bed without a row for this index
        // shows neither this text nor the group.
        levelLockTF.text = isBroken ? string.Format(texts.GetText("Dialog_WorkShop_03"), 1, texts.GetText("Bed_Name")) : "";
        normalGroup.SetActive(sleep != null);
        // Disabled before the early return, so a cell without a sleep can't be clicked.
        sleepBtn.interactable = false;
        if (sleep == null) return;

        var price = sleep.Price(Current.Run);
        msg1TF.text = string.Format(texts.GetText("Dialog_WorkShop_06"), GameDateTime.GetHour(price.Seconds));
        (bloodTF.text, bloodBar.fillAmount) = ($"+{sleep.gainBloodPercent}%", sleep.gainBloodPercent / 100f);
        (energyTF.text, energyBar.fillAmount) = ($"+{sleep.gainEnergyPercent}%", sleep.gainEnergyPercent / 100f);
        hungryCostTF.text = WorkPriceView.Minus(price.Hunger, price.HasFood);
        sleepBtn.interactable = price.CanBePaid;
    }

    public void OnClickSleepBtn()
    {
        // Only the index is sent; the mediator reads the bed's level from the run. The sleep
        // effect is queued last, after the dialog has been told to close.
        QuillBoxFacade.NOTIFY.Broadcast(NotifyConfig.WORKSHOP_DIALOG_CLICK_SLEEP_BTN, index);
        owner.CloseWithFX(SoundManger.FX.Rest);
        QuillBoxFacade.NOTIFY.LaterBroadcast(NotifyConfig.GUI_SHOW_SLEEP_EFFECT);
    }
}
