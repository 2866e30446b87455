/*
 * Checks the drop lists from two sides. First each candidate in a list must be a known item with a
 * number and a weight above 0. Then NeededKeys builds the keys from buildings, bosses, traders and
 * a few fixed names, and each must have a list. A list that nobody asks for isn't reported.
 */
namespace KeepTheLamp.Tests.Content;

public sealed class LootTableTests : TableCheck
{
    [Test]
    public void Everything_that_can_be_opened_holds_something()
    {
        var drops = MetaItemDropConfig.instance.dropList;
        foreach (var drop in drops)
        {
            var row = "Tables/ItemDropConfig.json dropList " + drop.key;
            foreach (var candidate in drop.dropInfo)
            {
                faults.NeedItem(row, candidate.itemID);
                faults.Need($"{row} {candidate.itemID}", candidate is { num: > 0, weight: > 0 }, "num and weight must be above 0");
            }
        }

        foreach (var key in NeededKeys())
            faults.NeedOneOf("Tables/ItemDropConfig.json dropList", key, drops.Select(drop => drop.key), "list");
    }

    // Rooms don't know in which building they stand, so their chests are all of the first kind:
    // a better building has better loot only by the lists of its rooms.
    private static IEnumerable<string> NeededKeys()
    {
        foreach (var building in MetaSceneGenerate.instance.buildingList)
        {
            yield return building.ID + "_ZombieDrop1";
            // The safe house and the street need the list for zombies, but none for chests.
            if (building.buildingType == BUILDING_TYPE.SAFE_HOUSE || building.ID == "Street") continue;

            foreach (var chest in "Box1 FoodBox1 WeaponBox1 MedicalBox1 TrashCan Closestool".Split(' '))
                yield return $"{building.ID}_{chest}";
        }
        // Variants share one list: Boss3 and Boss3a both need Boss3. Each a at the end is cut off.
        foreach (var boss in MetaActorConfig.instance.BossInfo.Values.SelectMany(day => day)) yield return boss.ID.TrimEnd('a');
        foreach (var npc in MetaNpcConfig.instance.npcList) yield return npc.npcMetaID;
        foreach (var key in "Tutorial_NewGuid NewOutChestDrop SkillExtraGain IADGameReward".Split(' ')) yield return key;
    }
}
