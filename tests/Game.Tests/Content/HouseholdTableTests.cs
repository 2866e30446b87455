/*
 * Checks that workshops, beds, skills and difficulties have the rows and list lengths that their
 * levels call for. Each test reads one loaded config and reports to the inherited faults. What
 * must exist is derived from constants, from the enum of difficulties or from other columns, so a
 * new level or difficulty is covered without a change here.
 */
namespace KeepTheLamp.Tests.Content;

public sealed class HouseholdTableTests : TableCheck
{
    private const int CostSlots = 3;
    private const int SleepOptions = 3;

    [Test]
    public void Workshops_and_beds()
    {
        var workshops = MetaWorkshopConfig.instance;
        foreach (var type in new[]
        {
            MetaWorkshopConfig.WORKSHOP_TYPE_BED, MetaWorkshopConfig.WORKSHOP_TYPE_FOOD, MetaWorkshopConfig.WORKSHOP_TYPE_TOOL,
            MetaWorkshopConfig.WORKSHOP_TYPE_GARDEN,
        })
        {
            var levels = workshops.levelupInfoList.Where(row => row.type == type).Select(row => row.level).ToList();
            // Compares in the order of the file, so 1, 3, 2 and 1, 2, 2 both fail. The count is
            // tested as well because an empty list would equal an empty range.
            faults.Need($"Tables/WorkshopConfig.json levelupInfoList {type}",
                levels.Count > 0 && levels.SequenceEqual(Enumerable.Range(1, levels.Count)), "levels must run 1, 2, 3 without gaps");
        }

        foreach (var level in workshops.levelupInfoList)
        {
            var row = $"Tables/WorkshopConfig.json levelupInfoList {level.type} {level.level}";
            faults.Need(row + ".itemCost", level.itemCost.Length is > 0 and <= CostSlots, $"must have 1 to {CostSlots} entries");
            foreach (var cost in level.itemCost)
            {
                // The game pays by using up the items, and food or medicine would feed or heal the hero.
                faults.NeedItem(row + ".itemCost", cost.metaID);
                // An id without an item gives null, which fails the pattern and is reported here
                // too.
                faults.Need(
                    $"{row}.itemCost {cost.metaID}", MetaItemConfig.instance.GetMetaItemByID(cost.metaID) is { effect.Length: 0 } item
                        && MetaItemConfig.instance.IsItemCanOverlay(item), "must stack and have no effect");
            }
        }

        // Each level of the bed up to the highest needs the options 0, 1 and 2.
        for (var level = 1; level <= workshops.GetWorkshopMaxLevel(MetaWorkshopConfig.WORKSHOP_TYPE_BED); level++)
            for (var index = 0; index < SleepOptions; index++)
                faults.Need($"Tables/WorkshopConfig.json sleepInfoList level {level}",
                    workshops.GetSleepInfoByLevelAndIndex(level, index) != null, $"has no option {index}");
    }

    [Test]
    public void Skills()
    {
        foreach (var skill in MetaSkillConfig.instance.skillList)
        {
            var row = "Tables/SkillConfig.json skillList " + skill.ID;
            faults.NeedText(row, skill.ID + "_Name");
            faults.NeedText(row, skill.ID + "_Desc");
            // The first level costs nothing, so four costs go with five effect values.
            // StillBreathing is exempt from this rule.
            faults.Need(row, skill.ID == SkillIds.StillBreathing || skill.effectValueList.Length == skill.levelUpChipCostList.Length + 1,
                "needs one effect value for each level");
        }
    }

    [Test]
    public void Difficulties()
    {
        // Goes from the enum to the table: a difficulty without a row is a fault, a row without a
        // difficulty isn't noticed.
        foreach (var name in Enum.GetNames<EDifficulty>())
            faults.NeedOneOf("Tables/difficultyConfig.json diffList", name,
                MetaDifficultyConfig.instance.diffList.Select(row => row.diff), "row");
    }
}
