namespace KeepTheLamp;

/// <summary>An item that the hero could take into a fight.</summary>
public sealed class EquipItemInfoUI : ItemCardUI
{
    public Text damage;

    public void SetItemId(int id)
    {
        Show(id, BagItemType.Item);
        var hurts = id is StoryThrow.Grenade or StoryThrow.FireBottle or StoryThrow.Nails;
        var attack = HeroMgr.Instance.HeroDataInfo.attack;
        damage.text = hurts ? string.Format(Phrases.Say("伤害: {0}"), Utile.RoundToInt(attack * StoryThrow.ValueOf(id))) : "";
    }

    public void OnClickWear()
    {
        Close();
        ServerDataMgr.Instance.RpgWearEquipReq(BagItemType.Item, Shown.id, 0);
    }
}
