/*
 * Gives developers' buttons direct ways into the game: most methods pop one dialog through the
 * shared manager, without the steps that lead to it in play. The others move the run's clock,
 * broadcast an item event or show an error message. The methods are independent and can be called
 * in any order, but AddGameTime needs a current run.
 */
namespace KeepTheLamp;

/// <summary>Opens dialogs, such as those of the safe house, without playing up to them. For developers' scenes.</summary>
public sealed class DevCommonBtn : Component
{
    private static QBDialogManger Dialogs => QBDialogManger.Instance;

    public void AddGameTime(int seconds)
    {
        var date = Current.Run.date;
        // The count is changed directly, so Recalculate has to follow for the rest of the date to
        // match it.
        date.secondFromStart += seconds;
        date.Recalculate();
    }

    public void SendCDNotify() => QuillBoxFacade.NOTIFY.Broadcast(NotifyConfig.USE_ITEM_IN_GAME_UI, "111");

    public void OpenFixWorkshopDialog(string workShopType) => Dialogs.PopDialog(DialogConfig.FixWorkshopDialog, workShopType);

    public void OpenToolWorkshopDialog() => Dialogs.PopDialog(DialogConfig.ToolWorkShopDialog);

    public void OpenFoodWorkshopDialog() => Dialogs.PopDialog(DialogConfig.FoodWorkShopDialog);

    public void OpenBedWorkshopDialog() => Dialogs.PopDialog(DialogConfig.BedWorkShopDialog);

    /// <summary>Opens the first chest of the hero's building.</summary>
    public void OpenSearchChestDialog()
    {
        // Outside a building the list is empty, and nothing opens, just as in a building without a
        // chest. The dialog receives the chest's UID, not the chest.
        var stuff = Current.Building?.allPassiveCreateStuffList ?? [];
        if (stuff.OfType<ChestVo>().FirstOrDefault() is { } chest) Dialogs.PopDialog(DialogConfig.SearchChestDialog, chest.UID);
    }

    public void OpenSafeHouseStorageBoxDialog() => Dialogs.PopDialog(DialogConfig.SafeHouseStorageDialog);

    public void OpenGameLoseDialog() => Dialogs.PopDialog(DialogConfig.GameLoseDialog);

    public void FlyErrorMsg() => GUIFlyMsgManger.SayError("Error_01");
}
