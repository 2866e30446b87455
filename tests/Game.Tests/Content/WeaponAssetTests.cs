/*
 * Checks that each weapon has usable numbers, a sound that agrees with the sound table, and the
 * templates it needs. The first test reads the JSON files under Meta/Weapon; the second loads the
 * weapon templates for both weapon tables through NeedTemplate, which asks more of guns than of
 * other weapons.
 */
namespace KeepTheLamp.Tests.Content;

public sealed class WeaponAssetTests : TableCheck
{
    [Test]
    public void Every_weapon_says_how_it_hits()
    {
        var content = TestTables.Folder;
        foreach (var id in MetaItemConfig.instance.itemList.Where(item => item.isHaveDurability)
            .Select(item => item.ID).Append("MetaWeaponHand"))
        {
            var path = "Meta/Weapon/" + id;
            // Without the file there is nothing to compare, so the loop reports it and goes on
            // with the next weapon.
            if (content.Find(path, ".json") is not { } file)
            {
                faults.Add(path + ".json", "is missing");
                continue;
            }

            var weapon = Json.Read<MetaWeaponInfo>(path, File.ReadAllText(file));
            faults.Need(path, weapon is { attackValue: > 0, attackRange: > 0, coolDown: > 0 },
                "attackValue, attackRange and coolDown must be above 0");
            // The lower bounds differ: a criticalRate of 0 passes, a missRate of 0 does not. Both
            // may be exactly 1.
            faults.Need(path, weapon is { missRate: > 0 and <= 1, criticalRate: >= 0 and <= 1 },
                "missRate and criticalRate are chances from 0 to 1");
            // Compared only where the sound table has a row for this weapon and that row names a
            // sound.
            if (SoundConfig.Instance.GetSoundByWeaponID(id) is { sound_atk: not "" } sound)
                faults.Need(path + ".soundFX", weapon.soundFX.ToString() == sound.sound_atk, $"is {sound.sound_atk} in the hero's hands");
            faults.Need(path + ".WeaponPrefab", weapon.WeaponPrefab != "" || id == "MetaWeaponHand", "is missing");
            if (!weapon.isShootBullet) continue;

            faults.NeedItem(path + ".bulletMetaID", weapon.bulletMetaID);
            faults.Need(path + ".ShellPrefab", weapon.ShellPrefab != "", "without a shell the gun never fires");
            faults.Need(path, weapon.BulletPrefab != "" && weapon.SparkPrefab != "" && weapon.BulletIconPrefab != "",
                "needs templates for bullet, spark and icon");
        }
    }

    /// <summary>Each gun has a muzzle, where the flash appears, and an ejector, without which it never fires.</summary>
    [Test]
    public void Every_weapon_has_its_template_and_every_gun_both_its_ends()
    {
        ComponentTypes.Add(typeof(GlobalConfig).Assembly);
        foreach (var item in MetaItemConfig.instance.itemList.Where(item => item.isHaveDurability)) NeedTemplate(item.ID, Shoots(item.ID));
        // This table has no isShootBullet; here a weapon counts as a gun when its BulletPrefab is
        // not empty.
        foreach (var weapon in WeaponConfig.Instance.weapon)
            foreach (var name in weapon.prefabPath) NeedTemplate(name, isGun: weapon.BulletPrefab.Length > 0);
    }

    /// <summary>
    /// A weapon without a file counts as no gun here. Its absence is reported by the test above.
    /// </summary>
    private static bool Shoots(string id) =>
        TestTables.Folder.Find("Meta/Weapon/" + id, ".json") is { } file
            && Json.Read<MetaWeaponInfo>(id, File.ReadAllText(file)).isShootBullet;

    private void NeedTemplate(string name, bool isGun)
    {
        var path = "Prefab/Actor/Weapon/" + name;
        var weapon = Resources.Load<ObjectTemplate>(path)?.Root;
        faults.Need(path, weapon != null, "is missing");
        // Stops at a missing template, which has no children to search and has already been
        // reported.
        if (weapon == null || !isGun) return;
        foreach (var end in (string[])["sparkPH", "shellPH"]) faults.Need(path, weapon.Find(end) != null, $"has no {end}");
    }
}
