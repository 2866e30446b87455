namespace KeepTheLamp;

// What the hero brings: shells go in at once, spare parts lie ready until all of them are there.
public sealed partial class SceneWeaponStuff
{
    private readonly Dictionary<string, int> repairItemList = [];

    public bool NeedsRepair => HealthShare <= GameValueConfig.Instance.GetCannonHPRepairtValue();

    public bool NeedsBullets => BulletShare < GameValueConfig.Instance.GetCannonBulletRepairValue();

    /// <summary>How many of a spare part the hero has brought since the last repair.</summary>
    public int HandedIn(string metaID) => repairItemList.GetValueOrDefault(metaID);

    public bool CheckCanUse(string? metaID) => metaID == weaponCfg.Bullet || (NeedsRepair && FindPart(metaID) != null);

    /// <summary>Takes as many of the supplies that the hero carries as the cannon needs.</summary>
    public void UpdateWeaponByItem(string id, int count)
    {
        if (!CheckCanUse(id)) return;

        var isBullet = id == weaponCfg.Bullet;
        var used = Math.Min(count, isBullet ? weaponInfo.maxBullet - bullet : FindPart(id)!.count - HandedIn(id));
        if (isBullet) Bullet += used;
        else TakeParts(id, used);

        if (used > 0) Bounce();
        SoundManger.instance.PlayFX(SoundManger.FX.EquipBullet);
        DFGameMgr.Instance.SubPickUpItem(id, isBullet, used);
    }

    private IdCount? FindPart(string? metaID) => Array.FindLast(weaponCfg.repair_item, part => part.id == metaID);

    private void TakeParts(string id, int count)
    {
        repairItemList[id] = HandedIn(id) + count;
        if (weaponCfg.repair_item.All(part => HandedIn(part.id) >= part.count)) RepairWeapon();
        if (cannonInfoItem != null) cannonInfoItem.ShowRepairItemCounts();
    }

    private void RepairWeapon()
    {
        repairItemList.Clear();
        Hp = weaponInfo.HP;
        SetBroken(false);
        ShowTinkering(SceneObject);
    }
}
