namespace KeepTheLamp;

/// <summary>The card of an item that the hero can take into a fight.</summary>
public sealed class EquipItemInfoUI : BaseUI
{
    public Text title;
    public ItemView equipView;
    public Text owned;
    public Text about;
    public Text damage;

    public void SetItemId(int id)
    {
        var item = StoryItem.Of(id, BagItemType.Item);
        equipView.SetItemId(id, BagItemType.Item, showBagCount: true);
        title.text = item.Name;
        owned.text = string.Format(QuillBoxFacade.I18N.GetText("HeroInfoUI_Owned"), BagMgr.Instance.GetOwnedCount(id));
        about.text = string.Format(QuillBoxFacade.I18N.GetText("HeroInfoUI_About"), item.Description);

        var words = id switch
        {
            StoryThrow.Grenade => "HeroInfoUI_Damage",
            StoryThrow.FireBottle or StoryThrow.Nails => "HeroInfoUI_DamageEachSecond",
            _ => "",
        };
        damage.text = words == "" ? "" : string.Format(QuillBoxFacade.I18N.GetText(words), StoryThrow.Damage(id, Current.Hero.ArmedAttack));
    }

    public void OnClickWear()
    {
        Close();
        if (!HeroInfoUI.IsFull(EquipType.Item)) ServerDataMgr.Instance.RpgWearEquipReq(BagItemType.Item, equipView.Id, 0);
    }
}
