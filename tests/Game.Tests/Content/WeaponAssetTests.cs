namespace KeepTheLamp.Tests.Content;

public sealed class WeaponAssetTests : TableCheck
{
    [Test]
    public void Every_weapon_says_how_it_hits()
    {
        var content = new ContentFolder(ContentFolder.Locate());
        foreach (var id in MetaItemConfig.instance.itemList.Where(item => item.isHaveDurability).Select(item => item.ID).Append("MetaWeaponHand"))
        {
            var path = "Meta/Weapon/" + id;
            if (content.Find(path, ".json") is not { } file)
            {
                faults.Add(path + ".json", "is missing");
                continue;
            }

            var weapon = Json.Read<MetaWeaponInfo>(path, File.ReadAllText(file));
            faults.Need(path, weapon is { attackValue: > 0, attackRange: > 0, coolDown: > 0 }, "attackValue, attackRange and coolDown must be above 0");
            faults.Need(path, weapon is { missRate: > 0 and <= 1, criticalRate: >= 0 and <= 1 }, "missRate and criticalRate are chances from 0 to 1");
            faults.Need(path + ".WeaponPrefab", weapon.WeaponPrefab != "" || id == "MetaWeaponHand", "is missing");
            if (!weapon.isShootBullet) continue;

            faults.NeedItem(path + ".bulletMetaID", weapon.bulletMetaID);
            faults.Need(path + ".ShellPrefab", weapon.ShellPrefab != "", "without a shell the gun never fires");
            faults.Need(path, weapon.BulletPrefab != "" && weapon.SparkPrefab != "" && weapon.BulletIconPrefab != "", "needs templates for bullet, spark and icon");
        }
    }
}
