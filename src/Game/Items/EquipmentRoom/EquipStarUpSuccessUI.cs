namespace KeepTheLamp;

/// <summary>Shows a piece that has just got a star, with the changed values.</summary>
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
