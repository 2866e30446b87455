namespace KeepTheLamp;

/// <summary>The dialog with the name and description of an item or a skill. For an item from the bag, it has a button to use it.</summary>
public sealed class ItemInfoDialog : QBDialogBasic, IShow<string, ItemVo?>
{
    public Image icon;
    public Text itemNameTF;
    public Text itemDescTF;
    public Text btnTF;

    private ItemVo? usable;

    public void OnShow(string metaID, ItemVo? vo)
    {
        var texts = QuillBoxFacade.I18N;
        var isSkill = metaID.StartsWith("Skill", StringComparison.Ordinal);
        var name = ReformDataMgr.Instance.GetItemNameByReformLv(metaID, vo?.reformLv ?? 0);
        usable = !isSkill && vo?.meta is { isUseable: true } ? vo : null;

        icon.picture = ItemArt.Icon(metaID);
        itemNameTF.text = isSkill ? Invariant($"{name} Lv {Current.Account.GetSkillNowLevel(metaID)}") : name;
        itemDescTF.text = isSkill ? GameLogicUtils.GetSkillDesc(metaID) : texts.DescriptionOf(metaID);
        btnTF.text = texts.GetText(usable != null ? "Button_Use" : "Button_OK");
    }

    public void OnClickGreenBtn()
    {
        if (usable != null) PlayerVoHanlder.UseItem(usable, 1);
        Close();
    }
}
