namespace KeepTheLamp;

/// <summary>A piece with the star that it has just been given, and what that has changed.</summary>
public sealed class EquipStarUpSuccessUI : ItemCardUI
{
    public RewardShine shine;

    public void SetItemData(int id, BagItemType bagItemType)
    {
        attributeList.SetShowUpgrade(true);
        Show(id, bagItemType);
        shine.Hide();
        shine.Pop();
        shine.Glow();
    }
}
