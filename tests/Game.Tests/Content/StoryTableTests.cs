/*
 * Checks that the story tables hold together: talks refer to existing lines, tasks to existing
 * awards, guide steps to existing steps and skills to existing texts and prices. The guide gets
 * two kinds of check. The_guide_ends walks the chain of next links from the steps where the guide
 * can begin, and Steps_of_the_guide tests each row by itself, including the side links that the
 * walk doesn't follow.
 */
namespace KeepTheLamp.Tests.Content;

/// <summary>The tables of talks, tasks, the guide for new players and the skills.</summary>
public sealed class StoryTableTests : TableCheck
{
    [Test]
    public void Talks()
    {
        const string file = "Tables/Talk.json";
        var talks = TalkConfig.Instance;
        faults.NeedPlaces(file + " talk", talks.talk, talk => talk.ID);
        faults.NeedPlaces(file + " talkabout", talks.talkabout, line => line.ID);
        foreach (var talk in talks.talk)
        {
            var row = $"{file} talk {talk.ID}";
            faults.Need(row, talk.talk.Length > 0, "has no lines");
            // The value 3 is left out on purpose of the pattern, so a talk with that scene is
            // reported.
            faults.Need(row + ".scene", talk.scene is 0 or 1 or 2 or 4, "is no moment at which talks are heard");
            // A talk may have an empty role list only if its lines all have face 1, the side that
            // needs no role.
            faults.Need(row + ".role", talk.role.Length > 0 || talk.talk.All(line => line.face == 1),
                "nobody stands on the right, yet somebody speaks there");
            foreach (var line in talk.talk) faults.NeedRow(row + ".talkId", line.talkId, talks.talkabout);
        }
    }

    [Test]
    public void Tasks()
    {
        const string file = "Tables/Index.json";
        var tasks = IndexConfig.Instance;
        faults.NeedPlaces(file + " Task", tasks.Task, task => task.ID);
        faults.NeedPlaces(file + " Index", tasks.Index, task => task.ID);
        faults.NeedPlaces(file + " open", tasks.open, line => line.ID);
        faults.NeedPlaces(file + " Task2", tasks.Task2, task => task.ID);
        foreach (var task in tasks.Task)
            foreach (var award in task.award) faults.NeedRow($"{file} Task {task.ID}.award", award.id, ItemConfig.Instance.items);
        foreach (var task in tasks.Task2)
            foreach (var award in task.award)
                faults.NeedRow($"{file} Task2 {task.ID}.award", award.id, award.type switch
                {
                    1 => WeaponConfig.Instance.weapon,
                    2 => EquipConfig.Instance.equipment,
                    _ => ItemConfig.Instance.items,
                });
    }

    /// <summary>Four places begin the guide anew, and skipping it leads to step 27; from each it has to reach its end.</summary>
    [TestCase(1)]
    [TestCase(13)]
    [TestCase(14)]
    [TestCase(19)]
    [TestCase(27)]
    public void The_guide_ends(int start)
    {
        // Remembers the steps already visited. Next links that run in a circle would never reach
        // 0, and the failed Add ends the walk at the first repeated step.
        var seen = new HashSet<int>();
        for (var id = start; id != 0; id = GuideConfig.Instance.GetGuideInfoById(id)!.next)
        {
            Assert.That(seen.Add(id), $"step {id} comes round again");
            // A failed assertion throws, so this runs before the loop header reads next from the
            // same step and names the missing id.
            Assert.That(GuideConfig.Instance.GetGuideInfoById(id), Is.Not.Null, $"there is no step {id}");
        }
    }

    [Test]
    public void Steps_of_the_guide()
    {
        const string file = "Tables/Guide.json guide";
        // The steps that screens point out. A step that no screen knows would stop the guide for good.
        var pointedOut = Enumerable.Range(1, 66).Except([29, 30, 31, 32, 50, 51]).ToList();
        var steps = GuideConfig.Instance.guide;
        foreach (var step in steps)
        {
            faults.Need($"{file} {step.id}", pointedOut.Contains(step.id), "no screen points this out");
            faults.Need($"{file} {step.id}.type", Enum.IsDefined(step.Kind), "is no kind of step");
            // Else the guide would point at nothing after the player closes a screen or the game.
            faults.Need($"{file} {step.id}.atHome", step.atHome == 0 || steps.Any(other => other.id == step.atHome && other.atHome == 0),
                "is no step that begins at home");
            // Until and otherwise go together. Without an otherwise, until must be 0 too, since
            // there would be nowhere to go when it applies. A set otherwise must be the value Over
            // or the id of an existing step.
            faults.Need($"{file} {step.id}.otherwise",
                step.otherwise == 0 ? step.until == 0 : step.otherwise == GuideStep.Over || steps.Any(other => other.id == step.otherwise),
                "leads nowhere");
            faults.Need($"{file} {step.id}.time", step.Kind != GuideType.AutoFinish || step.time > 0, "would be over at once");
            // A step of kind None doesn't finish by itself, so some step must name it in forceEnd.
            faults.Need(
                $"{file} {step.id}", step.Kind != GuideType.None || steps.Any(later => later.forceEnd == step.id),
                "nothing ever ends this step");
        }
        // Steps are found by id and not by position, so unlike the other tables this one needs its
        // own check for duplicates.
        faults.Need(file, steps.DistinctBy(step => step.id).Count() == steps.Length, "two steps share an id");
    }

    [Test]
    public void Skills()
    {
        const string file = "Tables/NewSkill.json";
        var skills = NewSkillConfig.Instance;
        faults.NeedPlaces(file + " SkillCost", skills.SkillCost, cost => cost.Level);
        NeedKey(file, "UpgradeTxt_0");
        foreach (var skill in skills.AllSkill)
        {
            var row = $"{file} {skill.ID}";
            // The price table has one row for each level, so a skill with maxLv 10 needs at least
            // 10 rows.
            faults.Need(row + ".maxLv", skill.maxLv <= skills.SkillCost.Length, "goes further than the prices");
            faults.Need(row + ".GrowUp_1", skill.GrowUp_1.Length > 0, "is empty");
            // The second growth list is needed only by a skill that has a second value to grow.
            faults.Need(row + ".GrowUp_2", skill.Value2.Length == 0 || skill.GrowUp_2.Length > 0, "is empty");
            faults.Need(row + ".upgradeTxt", skill.maxLv == 1 || skill.upgradeTxt.Length > 0, "says nothing about the next level");
            NeedKey(row, skill.ID + "_Name");
            // Description keys are optional, so empty ones are dropped before the lookup.
            foreach (var key in new[] { skill.desc1, skill.desc2, skill.hideDesc, skill.upgradeTxt, skill.upgradeTxt2 }
                .Where(key => key.Length > 0))
                NeedKey(row, key);
        }
    }

    private void NeedKey(string where, string key) =>
        faults.NeedOneOf(where, key, LanguageConfig.Instance.ui.Select(text => text.ID), "text in Language.json");
}
