namespace KeepTheLamp;

/// <summary>Shown at home after a defeat: three ways to get stronger.</summary>
public sealed class FightLostUI : BaseUI
{
    public void GoBagControl()
    {
        Close();
        // After a defeat, better clothes help most.
        EquipControlUI.OpenOrTell(clothesFirst: true);
    }

    public void GoShop()
    {
        Close();
        ShopListUI.Open(ShopListUI.ParcelsPage);
    }
}
