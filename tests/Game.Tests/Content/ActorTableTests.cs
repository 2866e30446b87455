/*
 * Checks the actor table against the tables it leans on: prefabs, texts, attribute ranges, mission
 * items and boss difficulty. Both tests gather what they find in the inherited faults, under the
 * table and the row or day concerned, so that one run can name several bad rows.
 */
namespace KeepTheLamp.Tests.Content;

public sealed class ActorTableTests : TableCheck
{
    [Test]
    public void Actors()
    {
        foreach (var actor in MetaActorConfig.instance.actorList)
        {
            var row = "Tables/ActorConfig.json actorList " + actor.ID;
            faults.NeedOneOf(row + ".prefabID", actor.prefabID, MetaPrefabPath.instance.PrefabPath.Keys, "template in PrefabConfig.json");
            // Leading Fs are dropped, so actors whose IDs differ only in them share one name text:
            // "FX" and "X" both need "X_Name".
            faults.NeedText(row, actor.ID.TrimStart('F') + "_Name");
            faults.Need(row, actor is { blood: > 0, attack: > 0 }, "blood and attack must be above 0");
            faults.Need(row, MetaActorAttributeFacade.instance.GetMetaByID(actor.ID) != null,
                "has no ranges: the game knows nobody of this id");
            // An empty ID means that the actor drops no mission item, so there is nothing to look
            // up.
            if (actor.dropMissionItemID != "")
                faults.Need(row + ".dropMissionItemID",
                    MetaMissionItemConfig.instance.GetMissionItem(actor.dropMissionItemID) != null, "is no mission item");
        }
    }

    [Test]
    public void The_big_ones()
    {
        foreach (var (day, bosses) in MetaActorConfig.instance.BossInfo)
        {
            faults.Need($"Tables/ActorConfig.json actorList, showDay {day}", bosses.Count <= 2, "at most two can share a day");
            foreach (var boss in bosses)
                faults.Need($"Tables/ActorConfig.json actorList {boss.ID}",
                    MetaDifficultyConfig.instance.GetBoss_Diff(boss.ID).hp > 0, "has no factors in the difficulty table");
        }
    }
}
