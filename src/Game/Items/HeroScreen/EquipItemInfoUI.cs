namespace KeepTheLamp;

/// <summary>An item that the hero could take into a fight.</summary>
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
        owned.text = string.Format(Phrases.Say("持有量: {0}"), BagMgr.Instance.GetOwnedCount(id));
        about.text = string.Format(Phrases.Say("道具信息: {0}"), item.Description);

        var hurts = id is StoryThrow.Grenade or StoryThrow.FireBottle or StoryThrow.Nails;
        var attack = Current.Hero.attack;
        damage.text = hurts ? string.Format(Phrases.Say("伤害: {0}"), Utile.RoundToInt(attack * StoryThrow.ValueOf(id))) : "";
    }

    public void OnClickWear()
    {
        Close();
        ServerDataMgr.Instance.RpgWearEquipReq(BagItemType.Item, equipView.Id, 0);
    }
}
