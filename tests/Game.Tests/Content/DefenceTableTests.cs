/*
 * Checks the loaded DefendConfig and DefendGuideConfig for values that would spoil the defence of
 * the safe house. Each test walks one or more tables and hands what it finds to the inherited
 * faults, with the file, row and field as the place. References between tables are followed as
 * well: cannons to platforms, nights to pools, pools to guests. NeedZombie and NeedTalk do this
 * for ids that several tests meet. The tests only read the shared tables, so their order doesn't
 * matter.
 */
namespace KeepTheLamp.Tests.Content;

/// <summary>The tables of the safe house, its cannons and the defence nights.</summary>
public sealed class DefenceTableTests : TableCheck
{
    private const string File = "Tables/TD.json";
    /// <summary>
    /// The step of the guide that ends with the skill button. Guide looks it up by this number, so
    /// renumbering the table means changing it here too.
    /// </summary>
    private const short SkillButtonStep = 501;

    private static DefendConfig Defence => DefendConfig.Instance;

    [Test]
    public void Cannons()
    {
        faults.Need(File + " ammunition", Defence.ammunition.Length == 5, "there are five types, each with one row");
        faults.NeedPlaces(File + " ammunition", Defence.ammunition, cannon => cannon.Type);
        faults.NeedPlaces(File + " weaponPlatform", Defence.weaponPlatform, platform => platform.ID);
        foreach (var cannon in Defence.ammunition)
        {
            var row = $"{File} ammunition {cannon.ID}";
            faults.NeedItem(row + ".Bullet", cannon.Bullet);
            // Building, repairing, replacing and upgrading all cost items, so the four lists are
            // joined and checked as one.
            foreach (var cost in cannon.makeId.Concat(cannon.repair_item).Concat(cannon.replace_item).Concat(cannon.upgrade_item))
                faults.NeedItem(row, cost.id);
            faults.Need(row + ".repair_item", cannon.repair_item.Length == 2, "must be two things");
            faults.Need(row + ".Range_Value", cannon.Range_Value.Length > 0, "is empty");
            faults.Need(row + ".platformIds", cannon.platformIds.Length > 0, "can't stand anywhere");
            foreach (var platform in cannon.platformIds) faults.NeedRow(row + ".platformIds", platform, Defence.weaponPlatform);
        }
    }

    [Test]
    public void Houses()
    {
        faults.NeedPlaces(File + " safezone", Defence.safezone, house => house.level);
        // A blank row in front gives the first house something to be compared with, and Zip stops
        // when the real rows end. Houses 1, 1, 2 pass, as each equals the one before or is one
        // higher. With 1, 3 the second row is a fault.
        foreach (var (before, house) in Defence.safezone.Prepend(new SafeZoneInfo()).Zip(Defence.safezone))
        {
            var row = $"{File} safezone {house.ID}";
            faults.Need(
                row + ".house", house.house == before.house || house.house == before.house + 1, "houses grow one after the other, from 1");
            faults.Need(row + ".roomdata", house.RoomData.Length == 4, "needs width, floors, enemies, cellar");
            faults.Need(row, house.Spawn.Length == 2 && house.Spawn_A.Length == 2, "needs a distance for the left and one for the right");
            foreach (var cost in house.makeId) faults.NeedItem(row + ".makeId", cost.id);
            // An empty Dialogue means that the house has no talk, so it isn't looked up.
            if (house.Dialogue != "") NeedTalk(row + ".Dialogue", house.Dialogue);
        }

        // House numbers may not fall from row to row, so the first row has the smallest. An empty
        // safezone table would throw here.
        var smallest = Defence.safezone[0].house;
        // A missing supply row makes the left side null, which equals no length, so it is reported
        // like a list of the wrong length.
        faults.Need(File + " supply", Defence.GetBulletSupplyInfoByHouseLv(smallest)?.count.Length == Defence.ammunition.Length,
            "the smallest house needs shells for every cannon");
        faults.Need(
            File + " supply", Defence.GetRepairSupplyInfoByHouseLv(smallest)?.count.Length > 0, "the smallest house needs spare parts");
    }

    [Test]
    public void Nights()
    {
        faults.NeedPlaces(File + " checkpoint", Defence.checkpoint, night => night.Index);
        foreach (var night in Defence.checkpoint)
        {
            var row = $"{File} checkpoint {night.ID}";
            MultiData1[][] lines =
            [
                night.Spawn_L1, night.Spawn_L2, night.Spawn_AL1, night.Spawn_AL2, night.Spawn_R1, night.Spawn_R2, night.Spawn_AR1,
                night.Spawn_AR2,
            ];
            // Looks at the first group of each line: its time must be above 0. An empty line fails
            // too, so a side from which nobody comes still needs an entry, with a count of 0.
            faults.Need(row, lines.All(line => line is [{ time: > 0 }, ..]), "each line needs an entry, with at least one group");
            // One line whose first group has guests is enough. Eight lines that start with time 5
            // and count 0 pass the check above and fail this one.
            faults.Need(row, lines.Any(line => line is [{ count: > 0 }, ..]), "nobody comes");
            faults.Need(row, night.power_A1 >= 0.01f && night.power_A2 >= 0.01f, "umbrellas would stay in the air");
            faults.Need(row + ".pool", night.pool.Length > 0, "is empty");
            foreach (var pool in night.pool) faults.NeedRow(row + ".pool", pool, Defence.pool);
            foreach (var boss in night.boss) NeedZombie(row + ".boss", boss);
            foreach (var award in night.award) faults.NeedItem(row + ".award", award.metaID);
            faults.Need(row + ".gain", night.gain.Length > 0, "must name a cannon that is enough");
            foreach (var cannon in night.gain)
                faults.NeedOneOf(row + ".gain", cannon.weapon, Defence.ammunition.Select(known => known.ID), "cannon");
        }
    }

    [Test]
    public void Guests()
    {
        faults.NeedPlaces(File + " pool", Defence.pool, pool => pool.ID);
        foreach (var pool in Defence.pool)
        {
            faults.Need($"{File} pool {pool.ID}", pool.zombies.Length > 0, "is empty");
            foreach (var zombie in pool.zombies) NeedZombie($"{File} pool {pool.ID}", zombie);
        }
        foreach (var zombie in Defence.zombies)
        {
            var row = $"{File} zombies {zombie.ID}";
            faults.NeedOneOf(row + ".model", zombie.model, MetaPrefabPath.instance.PrefabPath.Keys, "template in PrefabConfig.json");
            // The pattern needs all four values above 0, so a single 0 is enough for a fault.
            faults.Need(row, zombie is { HP: > 0, speed: > 0, hp_skill: > 0, zombies_skill: > 0 }, "has no health, speed or strength");
            faults.Need(row + ".bleed", zombie.bleed is [{ time: > 0 }, ..], "must say what the house loses, and how often");
            foreach (var award in zombie.award) faults.NeedItem(row + ".award", award.metaID);
        }
    }

    [Test]
    public void Guide()
    {
        const string file = "Tables/DefendGuide.json guideCfg";
        var guide = DefendGuideConfig.Instance;
        // Steps 501, 501 and 502 leave two distinct numbers for three rows, which shows the
        // duplicate.
        faults.Need(file, guide.guideCfg.DistinctBy(step => step.ID).Count() == guide.guideCfg.Length, "two steps share a number");
        faults.Need($"{file} {SkillButtonStep}", guide.GetGuideInfoById(SkillButtonStep)?.guideType == DefendGuideType.ButtonLight,
            "the skill button ends this step, so it must be the one that lights it");

        foreach (var step in guide.guideCfg.Where(step => step.guideType == DefendGuideType.Dialogue))
            NeedTalk($"{file} {step.ID}.dialogueID", step.dialogueID);
        foreach (var start in guide.startIDList)
        {
            // Follows nextID until it is 0. A chain without a circle visits each step at most
            // once, so after as many moves as there are steps a nextID other than 0 proves a
            // circle. A number that isn't in the table makes last null, which ends the loop and
            // fails both checks below.
            var last = guide.GetGuideInfoById(start);
            for (var steps = 0; last is { nextID: not 0 } && steps < guide.guideCfg.Length; steps++)
                last = guide.GetGuideInfoById(last.nextID);
            faults.Need($"{file} {start}", last?.nextID == 0, "leads to a step that isn't there, or in a circle");
            faults.Need($"{file} {last?.ID}.groupID", last?.groupID == start,
                $"must be {start}, or the same explanation comes again and again");
        }
    }

    /// <summary>
    /// NeedOneOf compares text, so the numbers of the guests are turned into strings on both sides.
    /// </summary>
    private void NeedZombie(string where, int id) =>
        faults.NeedOneOf(where, id.ToString(), Defence.zombies.Select(zombie => zombie.ID.ToString()), "guest");

    private void NeedTalk(string where, string id) =>
        faults.NeedOneOf(where, id, MetaDialogueConfig.instance.dialogueList.Select(talk => talk.ID), "talk");
}
