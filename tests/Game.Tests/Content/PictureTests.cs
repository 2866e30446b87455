/*
 * Looks up an .svg for each id or icon name that the item, skill, equipment, weapon, building,
 * dialogue, NPC and defence tables give. Each call of NeedPictures pairs the names of one table
 * with the path they are appended to, and missing files become faults of that table.
 */
namespace KeepTheLamp.Tests.Content;

public sealed class PictureTests : TableCheck
{
    /// <summary>
    /// Builds a new list on each read, which happens only when a picture is missing.
    /// </summary>
    private static List<string> Art => [.. TestTables.Folder.Files.Where(file => file.EndsWith(".svg", StringComparison.Ordinal))];

    [Test]
    public void What_the_tables_name_has_its_picture()
    {
        NeedPictures("ItemConfig.itemList", "Img/Item/", MetaItemConfig.instance.itemList.Select(item => item.ID));
        NeedPictures("ItemConfig.shopList", "Img/ShopItem/", MetaItemConfig.instance.shopList.Select(item => item.shopIcon));
        NeedPictures("MissionItemConfig", "Img/Item/", MetaMissionItemConfig.instance.itemList.Select(item => item.ID));
        NeedPictures("NewSkill", "Img/Item/", NewSkillConfig.Instance.AllSkill.Select(skill => skill.ID));
        NeedPictures("NewItems", "Img/Item/", ItemConfig.Instance.items.Select(item => item.icon));
        NeedPictures("Equipment", "Img/Item/", EquipConfig.Instance.equipment.Select(piece => piece.icon));
        NeedPictures("Arms", "Img/Item/", WeaponConfig.Instance.weapon.Select(weapon => weapon.icon));
        NeedPictures("SceneGenerateConfig.buildingList", "Img/BigMap/BuildingBigIcon/",
            MetaSceneGenerate.instance.buildingList.Select(building => building.bigIcon));
        // The prefix ends in the middle of a file name: the icon "7" would need
        // Img/Npc/HeadIcon_7.svg.
        NeedPictures("DialogueConfig", "Img/Npc/HeadIcon_", MetaDialogueConfig.instance.dialogueList.Select(talk => talk.rightAvatarIcon));
        NeedPictures("NpcInfoConfig", "Img/Npc/HeadIcon_", MetaNpcConfig.instance.npcList.Select(npc => npc.npcMetaID));
        NeedPictures("TD.ammunition", "Img/Cannon/", DefendConfig.Instance.ammunition.Select(cannon => cannon.ID));
        NeedPictures("TD.safezone", "Img/House/", DefendConfig.Instance.safezone.Select(house => house.ID));
    }

    private void NeedPictures(string table, string folder, IEnumerable<string> names)
    {
        // An empty name means that the row has no picture. Distinct keeps a picture that many rows
        // share from being reported once per row.
        foreach (var name in names.Where(name => name != "").Distinct())
        {
            var path = folder + name;
            if (TestTables.Folder.Find(path, ".svg") == null) faults.Add(table, $"there is no picture \"{path}\"", path + ".svg", Art);
        }
    }
}
