/*
 * Shows one tool in the choice dialog and turns taps on its buttons into broadcasts. Initialize
 * has to run first: it keeps the tool, fills in what stays the same and ends with Refresh, which
 * works out the count and the visible button from the blackboard and SpareOf. The buttons change
 * no slot or count themselves; they only broadcast the tool's ID.
 */
namespace KeepTheLamp;

/// <summary>
/// The row of a tool: its description, how many the player has, and the button that buys it, or puts it into a slot and out again.
/// </summary>
public sealed class ChoiceToolsListCellRender : AccountView
{
    public Image icon;
    public Text nameTF;
    public Text descTF;
    public Text numTF;
    public ItemIcon[] contentIcons = [];
    public Text buyPriceTF;
    public SceneObject coinsIcon;

    /// <summary>The picture of diamonds, for tools that aren't sold for coins.</summary>
    public SceneObject crashIcon;
    public SceneObject equipBtn;
    public SceneObject demountBtn;
    public SceneObject buyBtn;

    private MetaItem? tool;

    public void Initialize(MetaItem meta)
    {
        tool = meta;
        icon.picture = ItemArt.Icon(meta.ID);
        nameTF.text = QuillBoxFacade.I18N.NameOf(meta.ID);
        descTF.text = QuillBoxFacade.I18N.DescriptionOf(meta.ID);
        buyPriceTF.text = $"{meta.outBuyPrice}";
        coinsIcon.SetActive(meta.IsToolForCoins);
        crashIcon.SetActive(!meta.IsToolForCoins);
        foreach (var (index, cell) in contentIcons.Index())
        {
            // Null once the tool's contents run out: with two items and three cells, the third
            // cell is hidden. Items beyond the last cell aren't shown.
            var content = meta.boxItemInfo.ElementAtOrDefault(index);
            cell.SceneObject.SetActive(content != null);
            if (content == null) continue;

            cell.DisplayAsInventoryIcon(content.metaID, content.num, 0);
            cell.SetClickDetail(content.metaID, 0);
        }
        Refresh();
    }

    public override void Refresh()
    {
        // A refresh before Initialize has no tool to look up and leaves the row as it is.
        if (tool == null) return;

        var board = VoManger.instance.blackBoard;
        var spare = ChoiceToolsDialogMediator.SpareOf(tool.ID);
        // Compares with the selected slot only, so a tool that lies in another slot still gets the
        // button to equip or buy.
        var isInSlot = board.choiceToolSelectMetaIDs[board.choiceToolSelectIndex] == tool.ID;
        (numTF.text, numTF.color) = ($"{spare}", spare > 0 ? Palette.Text : Palette.Harm);
        // Exactly one of the three buttons shows. A tool in the selected slot can be taken out
        // whatever its count; otherwise 2 spare gives equip and 0 gives buy.
        demountBtn.SetActive(isInSlot);
        equipBtn.SetActive(!isInSlot && spare > 0);
        buyBtn.SetActive(!isInSlot && spare <= 0);
    }

    public void OnClickItemIcon()
    {
        // Shows the first item inside the tool, not the tool itself. A tool without contents opens
        // nothing.
        if (tool!.boxItemInfo is [var first, ..]) UIMgr.Instance.Open<ItemDetailUI>().SetOldModId(first.metaID, first.num, 0);
    }

    public void OnClickEquipBtn() => Announce(NotifyConfig.CHOICE_TOOLS_DIALOG_CLICK_EQUIP_BTN, SoundManger.FX.NONE);

    public void OnClickDemountBtn() => Announce(NotifyConfig.CHOICE_TOOLS_DIALOG_CLICK_DEMOUNT_BTN, SoundManger.FX.NONE);

    public void OnClickBuyBtn() => Announce(NotifyConfig.CHOICE_TOOLS_DIALOG_CLICK_BUY_BTN, SoundManger.FX.GUI_Click);

    private void Announce(string wish, SoundManger.FX sound)
    {
        ButtonEvents.Play(sound);
        QuillBoxFacade.NOTIFY.Broadcast(wish, tool!.ID);
    }
}
