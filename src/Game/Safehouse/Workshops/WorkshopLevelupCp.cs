/*
 * Writes the level, the description and the next price into the labels of the dialog it is given.
 * It runs when the dialog is shown and after changes to the workshop's level, the bag or the
 * player's properties, so the button follows what the player can pay.
 */
namespace KeepTheLamp;

/// <summary>The part of a workshop's dialog with its level and the price of the next one.</summary>
public sealed class WorkshopLevelupCp(WorkshopDialogBasic dialog)
    : WorkshopComponent(NotifyConfig.PLAYER_VO_BAG_LIST_CHANGE, NotifyConfig.PLAYER_VO_PROPERTY_CHANGE)
{
    public override void Refresh()
    {
        var (texts, type, level) = (QuillBoxFacade.I18N, dialog.workshopType, dialog.Level);
        var title = texts.GetText(level < 1 ? "Dialog_WorkShop_08" : "Dialog_WorkShop_02");
        dialog.workshopTitleTF.text = string.Format(title, texts.NameOf(type), level);
        dialog.workshopDestTF.text = texts.DescriptionOf(type);

        var isBest = level >= MetaWorkshopConfig.instance.GetWorkshopMaxLevel(type);
        dialog.reachMaxLevelTF.SceneObject.SetActive(isBest);
        dialog.canLevelupGroup.SetActive(!isBest);
        // At the top level there is no next row to price. At level 0 the next row is 1, so a
        // workshop not yet standing shows its first build price.
        if (isBest || MetaWorkshopConfig.instance.GetWorkshopLevelInfo(type, level + 1) is not { } next) return;

        var price = next.BuildPrice();
        dialog.nextLevelTF.text = string.Format(texts.GetText("Dialog_WorkShop_Next"), LanguageConfig.Instance.GetUIStr(next.name));
        dialog.levelupPrice.Show(price);

        var houseHasRoom = PrestigeItemMgr.Instance.CheckWorkShopCanUpgrade(type);
        dialog.levelupBtn.interactable = houseHasRoom && price.CanBePaid;
        // Replaces the description written above, so it must come after it; the next refresh with
        // enough room brings the description back.
        if (!houseHasRoom) dialog.workshopDestTF.text = $"<color=red>{LanguageConfig.Instance.GetUIStr("DefendUI15")}</color>";
    }
}
