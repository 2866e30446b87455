/*
 * Lays out the supply heaps beside a crate when a defence night begins, and hides the crate at
 * other times. OnCreate decides this once; GenerateItems then collects the needs of the standing
 * cannons through NeedsOf and places one heap per distinct item.
 */
namespace KeepTheLamp;

/// <summary>A crate with supplies for a defence night. Beside it lies a heap of each kind that the cannons need.</summary>
public sealed class SafeHouseBox : Component
{
    private const string Heap = "Prefab/Rooms/SearchItems/Defend/DefendRepairStuff";
    private const int Platforms = 15;
    private const float ToFirstHeap = 1.5f;

    public enum BoxType { BulletBox, MaterialBox }

    public BoxType boxType;
    public SceneObject itemRoot;

    protected override void OnCreate()
    {
        SceneObject.SetActive(GlobalConfig.IsDefenceNight);
        if (!GlobalConfig.IsDefenceNight) return;

        GenerateItems();
        DFGameMgr.Instance.AddGuideCameraTargetList(Transform);
    }

    private void GenerateItems()
    {
        itemRoot.DestroyChildren();
        // Asks for platforms 0 to 14. OfType drops the nulls of platforms for which no cannon is
        // found.
        var cannons = Enumerable.Range(0, Platforms).Select(DFServerDataMgr.Instance.GetWeaponId)
            .Select(DefendConfig.Instance.GetAmmunitionInfoByID).OfType<AmmunitionInfo>();
        foreach (var (index, id) in cannons.SelectMany(NeedsOf).Distinct().Index())
        {
            // Heaps alternate right and left and move outwards: indexes 0, 1, 2, 3 land at 1.5,
            // -1.5, 2.5, -2.5. The integer division gives both heaps of a pair the same distance.
            var place = new Vector2((int.IsEvenInteger(index) ? 1 : -1) * (index / 2 + ToFirstHeap), 0);
            var heap = Resources.Load<ObjectTemplate>(Heap)!.Copy(itemRoot, place);
            heap.GetComponent<DefendRepairStuff>()!.SetItemId(id, isBullet: boxType == BoxType.BulletBox);
        }
    }

    private IEnumerable<string> NeedsOf(AmmunitionInfo cannon) =>
        boxType == BoxType.BulletBox ? [cannon.Bullet] : cannon.repair_item.Select(part => part.id);
}
