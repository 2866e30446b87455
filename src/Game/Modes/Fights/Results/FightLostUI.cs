namespace KeepTheLamp;

/// <summary>Shown at home after a defeat: three ways to get stronger.</summary>
public sealed class FightLostUI : BaseUI
{
    public void GoBagControl()
    {
        Close();
        EquipControlUI.OpenOrTell();

        // After a defeat, better clothes help most.
        if (BagMgr.Instance.Listed(BagItemType.Equip).ToList() is [var garment, ..])
        {
            var (toBreakDown, movesList) = (false, true);
            DelegateMgr.Instance.changeEquipControlItem.Send(garment.id, garment.itemType, toBreakDown, movesList);
        }
    }

    public void GoShop()
    {
        Close();
        ShopListUI.Open(ShopListUI.ParcelsPage);
    }
}
