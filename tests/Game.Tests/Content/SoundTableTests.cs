/*
 * Checks the sound table from both sides: weapons and food in the item tables need a row in it,
 * and the clips that its rows name need a .patch file under Sound/Fx. The rows of the settings are
 * found by place, so their ids and their number are checked as well.
 */
namespace KeepTheLamp.Tests.Content;

public sealed class SoundTableTests : TableCheck
{
    private const string File = "Tables/Sound.json";

    [Test]
    public void Every_weapon_and_every_used_thing_can_be_heard()
    {
        var weapons = SoundConfig.Instance.weaponsound.Select(row => row.ID).ToHashSet();
        foreach (var weapon in MetaItemConfig.instance.itemList.Where(item => item.type == MetaItem.ITEM_TYPE.WEAPON))
            NeedRow("weaponsound", weapon.ID, weapons);
        // These ids are turned into text to be compared with the ids of the sound rows.
        foreach (var weapon in WeaponConfig.Instance.weapon) NeedRow("weaponsound", weapon.ID.ToString(), weapons);

        var things = SoundConfig.Instance.itemsound.Select(row => row.ID).ToHashSet();
        foreach (var food in MetaItemConfig.instance.itemList.Where(item => item.type == MetaItem.ITEM_TYPE.FOOD))
            NeedRow("itemsound", food.ID, things);
    }

    [Test]
    public void Clips()
    {
        // A weapon may leave any of its three clips empty, while the clips of items and volumes
        // are looked up in any case.
        foreach (var weapon in SoundConfig.Instance.weaponsound)
            foreach (var clip in new[] { weapon.sound_atk, weapon.sound_hit, weapon.sound_hit2 }.Where(clip => clip != ""))
                NeedClip($"weaponsound {weapon.ID}", clip);
        foreach (var item in SoundConfig.Instance.itemsound) NeedClip($"itemsound {item.ID}", item.common);
        foreach (var clip in SoundConfig.Instance.volume) NeedClip("volume", clip.name);
    }

    [Test]
    public void Settings()
    {
        faults.NeedPlaces(File + " setting", SoundConfig.Instance.setting, row => row.ID);
        // The extension method from Rules, which asks for at least 13 rows; the private NeedRow
        // below looks for an id in a set instead.
        faults.NeedRow(File + " setting", 13, SoundConfig.Instance.setting);
    }

    private void NeedRow(string table, string id, HashSet<string> known) =>
        faults.Need($"{File} {table}", known.Contains(id), $"has no row for {id}");

    /// <summary>
    /// Find gets the path without its extension, so the table has to name clips without ".patch".
    /// </summary>
    private void NeedClip(string row, string clip) =>
        faults.Need($"{File} {row}", TestTables.Folder.Find("Sound/Fx/" + clip, ".patch") != null, $"there is no sound \"{clip}\"");
}
