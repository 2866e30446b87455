/*
 * Checks talks, traders and mission items, which refer to each other by text ids, and the bodies
 * that traders leave behind. TalkIds and NeedMissionItem serve the tests that follow such ids. The
 * last test reads the loaded templates instead of looking up ids in a table. Findings go to the
 * inherited faults.
 */
namespace KeepTheLamp.Tests.Content;

public sealed class PeopleTableTests : TableCheck
{
    [Test]
    public void Talks()
    {
        foreach (var talk in MetaDialogueConfig.instance.dialogueList)
        {
            var row = "Tables/DialogueConfig.json dialogueList " + talk.ID;
            faults.NeedText(row, talk.ID + "_Summary");
            faults.Need(row + ".queueList", talk.queueList.Length > 0, "nobody says anything");
            foreach (var line in talk.queueList) faults.NeedText(row + ".queueList", line.msg);
            // An empty finishAction is allowed and means that nothing follows the talk. A new
            // action has to be added to this list.
            faults.NeedOneOf(row + ".finishAction", talk.finishAction,
                ["", "popMissionTrade", "popConfirmFinalFight", "popNamingUI", "showRoundAward"], "action");
            // For this action the argument is the id of a mission item. Arguments of other actions
            // aren't checked.
            if (talk.finishAction == "popMissionTrade") NeedMissionItem(row + ".finishActionArg", talk.finishActionArg);
        }
    }

    [Test]
    public void Traders()
    {
        foreach (var npc in MetaNpcConfig.instance.npcList)
        {
            var row = "Tables/NpcInfoConfig.json npcList " + npc.npcMetaID;
            faults.NeedText(row, npc.npcMetaID + "_Name");
            faults.NeedText(row, npc.npcMetaID + "_TradeDefault");
            faults.Need(row + ".ratio", npc.ratio > 0, "must be above 0");
            // The range for following must be at least that of the weapon: 5 and 5 pass, 4 and 5
            // don't.
            faults.Need(row, npc.Get_range >= npc.ATK_range, "can't follow as far as the weapon reaches");
            foreach (var item in npc.tradeItemList) faults.NeedItem(row + ".tradeItemList", item.metaID);
            foreach (var item in npc.favoriteItemList) faults.NeedItem(row + ".favoriteItemList", item.metaID);
            if (npc.dialogueID != "") faults.NeedOneOf(row + ".dialogueID", npc.dialogueID, TalkIds, "talk");
            if (npc.missionItemID != "") NeedMissionItem(row + ".missionItemID", npc.missionItemID);
        }
    }

    [Test]
    public void Mission_items()
    {
        // These ids come from the code, not from a table, so a missing row would show up nowhere
        // in the loop below.
        foreach (var id in GlobalConfig.FINAL_MISSION_IDS)
            NeedMissionItem("Tables/MissionItemConfig.json itemList", id);

        foreach (var item in MetaMissionItemConfig.instance.itemList)
        {
            var row = "Tables/MissionItemConfig.json itemList " + item.ID;
            foreach (var part in "Name Desc Summary".Split(' ')) faults.NeedText(row, $"{item.ID}_{part}");
            if (item.tradeItemID != "") faults.NeedItem(row + ".tradeItemID", item.tradeItemID);
            if (item.triggerDialougeID != "") faults.NeedOneOf(row + ".triggerDialougeID", item.triggerDialougeID, TalkIds, "talk");
        }
    }

    [Test]
    public void Bodies_hold_the_weapon_of_the_living()
    {
        foreach (var (file, root) in TemplateTests.Roots)
        {
            // Skips templates whose root has no NPCObjectHolder, or one without a body. For the
            // others the pattern gives both the living and the body.
            if (root.GetComponent<NPCObjectHolder>() is not { DiedBodyChestPrefab: { } body } living) continue;

            // The name of the object with the Grip tells which weapon the body holds. A body
            // without one counts as "nothing" and fails the comparison.
            var left = body.Root.GetComponentBelow<Grip>(inactiveToo: true)?.SceneObject.Name ?? "nothing";
            faults.Need(file + " weaponMeta", left == living.weaponMeta.Name, $"is {living.weaponMeta.Name}, but the body holds {left}");
        }
    }

    private static IEnumerable<string> TalkIds => MetaDialogueConfig.instance.dialogueList.Select(talk => talk.ID);

    private void NeedMissionItem(string where, string id) =>
        faults.NeedOneOf(where, id, MetaMissionItemConfig.instance.itemList.Select(item => item.ID), "mission item");
}
