namespace KeepTheLamp;

/// <summary>The price of a level of the house, with how much of it lies in the bag and the storage box.</summary>
public sealed class HousePrice : Component
{
    public List<ItemIcon> Materials = [];

    public static bool CanPay(SafeZoneInfo level) => FirstMissing(level) == null;

    public static IdCount? FirstMissing(SafeZoneInfo level) => Array.Find(level.makeId, cost => Owned(cost) < cost.count);

    public void Show(SafeZoneInfo level)
    {
        foreach (var (slot, icon) in Materials.Index())
        {
            icon.SceneObject.SetActive(slot < level.makeId.Length);
            if (level.makeId.ElementAtOrDefault(slot) is not { } cost) continue;

            icon.DisplayAsItemCostIcon(cost.id, Owned(cost), cost.count);
            icon.SetClickDetail(cost.id, reformLv: 0);
        }
    }

    private static int Owned(IdCount cost) => Current.Player.GetOwnItemNumByMetaId(cost.id);
}
