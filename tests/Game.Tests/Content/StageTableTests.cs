/*
 * Checks the stage, room, pool, box, chapter and character tables against one another through
 * fault lists that the base class creates before a test and asserts after it. Ids count from 1, so
 * the code reads row id from index id - 1, and a reference is generally checked with NeedRow
 * before it is followed. Places walks the stages in order and hands those whose rooms can be
 * looked up to CheckLift, for the geometry, and CheckGoal, for whether the stage can be won. Rooms
 * and the character test share NeedPool, which also demands that a pool holds something of the
 * wanted kind.
 */
namespace KeepTheLamp.Tests.Content;

/// <summary>The stages of the story mode can be built, and won.</summary>
public sealed class StageTableTests : TableCheck
{
    private const string File = "Tables/Dungeon.json";
    /// <summary>
    /// The tables store a stage's goal as a number, and the case labels and patterns below need
    /// constants of that same type.
    /// </summary>
    private const int KillBoss = (int)CombatPassType.KillBoss, CountDown = (int)CombatPassType.CountDown;
    private const int FindNpc = (int)CombatPassType.FindNpc, FindItem = (int)CombatPassType.FindItem;

    private static DungeonConfig Dungeon => DungeonConfig.Instance;

    [Test]
    public void Places()
    {
        faults.Need(File + " checkpoint", Dungeon.checkpoint.Length == Dungeon.chapter.Length * DungeonConfig.CheckPointsPerChapter,
            "every chapter has exactly ten places");
        // The ID is worked out from the index: index 23 gives 23 / 10 + 1 = 3 and 23 % 10 + 1 = 4,
        // so the place there must be 3_4. The order matters beyond the name, because the fight
        // check compares neighbours and Chapters_and_goals finds a chapter's first place by index.
        for (var i = 0; i < Dungeon.checkpoint.Length; i++)
        {
            var place = Dungeon.checkpoint[i];
            var row = $"{File} checkpoint {place.ID}";
            faults.Need(row, place.ID == $"{i / 10 + 1}_{i % 10 + 1}", $"stands where {i / 10 + 1}_{i % 10 + 1} belongs");
            faults.Need(row + ".room_set", place.room_set.Length == place.floor, "needs one entry for each floor");
            faults.Need(row + ".baceFloor", place.baceFloor < place.floor, "one floor has to be at street level");
            // Equal values pass, so the advised strength may stay level from one place to the next
            // but must not drop, not even where a new chapter begins. The first place has nothing
            // before it.
            faults.Need(row + ".fight", i == 0 || place.fight >= Dungeon.checkpoint[i - 1].fight, "asks for less than the place before");
            faults.NeedRow(row + ".pass", place.pass, Dungeon.pass);
            foreach (var room in place.room_set) faults.NeedRow(row + ".room_set", room, Dungeon.room);
            foreach (var talk in place.talk) faults.NeedRow(row + ".talk", talk, TalkConfig.Instance.talk);
            foreach (var item in place.award.Concat(place.F_award)) faults.NeedRow(row + ".award", item.id, ItemConfig.Instance.items);
            // A room number beyond the table has been reported by NeedRow above. Going on would
            // index past the end of the room table and end the test before the remaining places
            // are checked.
            if (place.room_set.Any(room => room > Dungeon.room.Length)) continue;

            CheckLift(place, row);
            CheckGoal(place, row);
        }
    }

    /// <summary>A lift column that cuts through a room leaves two things in one place.</summary>
    private void CheckLift(CheckPointInfo place, string row)
    {
        // A place with a single floor needs no lift, so its stairs value is not looked at.
        if (place.floor < 2) return;

        // One stairs value serves all floors of the place, so the floors must share one width.
        // Distinct leaves a single entry when they do, and the message lists the differing widths
        // when they don't.
        var widths = place.room_set.Select(room => Dungeon.GetRoomBuildWidthById(room)).Distinct().ToList();
        faults.Need(row + ".room_set", widths.Count == 1, $"its floors are {string.Join(" and ", widths)} wide");
        foreach (var room in place.room_set)
        {
            // Edges holds the running sum of the part sizes, starting at the left wall. Parts of
            // size 1, 2 and 3 give 0, 1, 3 and 6. Stairs 2 passes because 2 - 1 = 1 is a border
            // between parts, while stairs 3 fails because 2 lies inside the second part.
            var edges = new List<int> { 0 };
            foreach (var part in Dungeon.GetRoomBuildListByRoomId(room)) edges.Add(edges[^1] + Dungeon.list[part - 1].size);
            faults.Need(row + ".stairs", edges.Contains(place.stairs - 1), $"the lift would cut through a part of room {room}");
        }
    }

    /// <summary>
    /// Judges whether the goal can be reached with what the rooms of the place are certain to hold.
    /// It indexes the room table directly, so Places must have ruled out room numbers beyond it
    /// first.
    /// </summary>
    private void CheckGoal(CheckPointInfo place, string row)
    {
        var rooms = place.room_set.Select(room => Dungeon.room[room - 1]).ToList();
        switch (place.pass)
        {
            case KillBoss:
                // Sums the counts and not the entries, so one entry with a count of 2 is two
                // bosses and fails just as two entries with a count of 1 do.
                var bosses = rooms.SelectMany(room => room.zombie).Where(Dungeon.IsBoss).Sum(zombies => zombies.count);
                faults.Need(row, bosses == 1, $"has {bosses} bosses, and one is asked for");
                // Only the first and last zombie entries of a room count as its ends. Both indexes
                // need a room with at least one zombie entry.
                faults.Need(row, rooms.Any(room => Dungeon.IsBoss(room.zombie[0]) || Dungeon.IsBoss(room.zombie[^1])),
                    "has no boss at either end of a floor, where the goal says he is");
                break;
            case CountDown:
                faults.Need(row + ".pass_3", place.pass_3 > 0, "has no seconds to last");
                break;
            case FindNpc:
                // The pool has to consist of exactly this person. If it held a second one, the
                // draw could put somebody else in the room and the goal would depend on luck.
                // Entries with a count of 0 place nobody and don't help.
                foreach (var npc in place.pass_1)
                    faults.Need(
                        $"{row}.pass_1 {npc}", rooms.SelectMany(room => room.npc).Any(living =>
                            living.count > 0 && Dungeon.pool[living.pool - 1].NPC.SequenceEqual([npc])), "stands in none of its rooms");
                break;
            case FindItem:
                // Adds up the guaranteed finds of all rooms. If two rooms are sure to give 3 and
                // 2, a goal of 5 passes and a goal of 6 fails.
                foreach (var item in place.pass_2)
                    faults.Need($"{row}.pass_2 {item.id}", rooms.Sum(room => Hidden(room, item.id)) >= item.count,
                        "isn't hidden often enough in its rooms");
                break;
        }
    }

    [Test]
    public void Whoever_goes_straight_to_the_last_room_seldom_finds_the_goal_there()
    {
        // The other goals are left out because they have no single boss or person to come upon.
        var hidden = Dungeon.checkpoint.Where(place => place.pass is KillBoss or FindNpc).ToList();
        // The var pattern matches whatever it is given and only names the room for the rest of the
        // condition. A room without NPC entries gives null from LastOrDefault, which the property
        // pattern turns into false.
        var inLastRoom = hidden.Count(place => Dungeon.room[place.room_set[^1] - 1] is var room
            && (Dungeon.IsBoss(room.zombie[^1]) || room.npc.LastOrDefault() is { count: > 0 }));
        // The division drops the remainder, so of 20 such places at most 6 may have their goal in
        // the last room.
        faults.Need(File, inLastRoom <= hidden.Count / 3,
            $"{inLastRoom} of {hidden.Count} bosses and people wait in the last room of the last floor");
    }

    /// <summary>
    /// Gives the number of pieces of the item that the room yields at the very least. Only the
    /// first task box entry is looked at, and it counts only if its pool holds this item and
    /// nothing else. Task counts of 1, 0 and 2 with a box minimum of 2 give 3 * 2 = 6. A room
    /// without task boxes gives 0.
    /// </summary>
    private static int Hidden(RoomInfo room, int item)
    {
        var boxes = room.taskItem.FirstOrDefault();
        return boxes != null && Dungeon.pool[boxes.pool - 1].supplies.SequenceEqual([item])
            ? room.taskCount.Sum() * Dungeon.box[boxes.boxId - 1].min
            : 0;
    }

    /// <summary>A person to whom the hero has talked counts as talked to until the program ends.</summary>
    [Test]
    public void Everybody_is_met_in_one_place_only()
    {
        // Flattens the stages into pairs of person and place and groups them by person. A group of
        // one is right; a person listed twice within the same place is reported as well.
        foreach (var places in Dungeon.checkpoint.SelectMany(place => place.pass_1.Select(npc => (npc, place.ID))).GroupBy(met => met.npc))
            faults.Need($"{File} checkpoint {string.Join(", ", places.Select(met => met.ID))}",
                places.Count() == 1, $"both ask for NPC {places.Key}");
    }

    [Test]
    public void Rooms()
    {
        faults.NeedPlaces(File + " room", Dungeon.room, room => room.ID);
        foreach (var room in Dungeon.room)
        {
            var row = $"{File} room {room.ID}";
            var parts = room.structure.Length;
            // These lists run parallel to the parts of the room. A list may be left empty, but
            // otherwise needs one entry for each part: with 4 parts, lengths 0 and 4 pass and 3
            // fails.
            foreach (var length in new[]
            {
                room.itemCount.Length, room.npc.Length, room.taskCount.Length, room.zombie.Length, room.table.Length, room.CD.Length,
                room.time.Length, room.count.Length,
            })
                faults.Need(row, length == 0 || length == parts, $"has {parts} parts and a list of {length}");

            faults.NeedRow(row + ".stairs", room.stairs, Dungeon.list);
            // Counts without a box entry would ask for boxes that nothing describes. Counts that
            // are all 0 need no entry.
            faults.Need(row + ".itemInfo", room.itemCount.Sum() == 0 || room.itemInfo.Length > 0, "counts boxes and names none");
            faults.Need(row + ".taskItem", room.taskCount.Sum() == 0 || room.taskItem.Length > 0, "counts boxes and names none");
            foreach (var part in room.structure) faults.NeedRow(row + ".structure", part, Dungeon.list);
            foreach (var box in room.itemInfo.Concat(room.taskItem))
            {
                faults.NeedRow(row + " box", box.boxId, Dungeon.box);
                NeedPool(row + " box", box.pool, pool => pool.supplies);
            }
            foreach (var zombies in room.zombie) NeedPool(row + ".zombie", zombies.pool, pool => pool.zombies);
            // An entry with a count of 0 only keeps its position in the parallel list, so its pool
            // number may point nowhere. The same holds for tables below, whereas a zombie entry
            // needs a pool whatever its count.
            foreach (var npc in room.npc.Where(npc => npc.count > 0)) NeedPool(row + ".npc", npc.pool, pool => pool.NPC);
            foreach (var table in room.table.Where(table => table.count > 0)) NeedPool(row + ".table", table.pool, pool => pool.other);
        }
    }

    /// <summary>
    /// The content function picks the list of the pool that the caller draws from, since a pool may
    /// be full of supplies and still have no zombies.
    /// </summary>
    private void NeedPool(string where, int id, Func<PoolInfo, int[]> content)
    {
        faults.NeedRow(where, id, Dungeon.pool);
        // NeedRow has already reported an id outside the table. Without this guard the lookup
        // would throw and hide the faults that follow.
        if (id >= 1 && id <= Dungeon.pool.Length)
            faults.Need($"{where}, pool {id}", content(Dungeon.pool[id - 1]).Length > 0, "has nothing of the kind to draw from");
    }

    [Test]
    public void Pools_parts_and_boxes()
    {
        faults.NeedPlaces(File + " pool", Dungeon.pool, pool => pool.ID);
        foreach (var pool in Dungeon.pool)
        {
            var row = $"{File} pool {pool.ID}";
            foreach (var id in pool.zombies) faults.NeedRow(row + ".zombies", id, CharacterConfig.Instance.zombies);
            foreach (var id in pool.supplies) faults.NeedRow(row + ".supplies", id, ItemConfig.Instance.items);
            foreach (var id in pool.NPC) faults.NeedRow(row + ".NPC", id, CharacterConfig.Instance.NPC);
            foreach (var id in pool.other) faults.NeedRow(row + ".other", id, PrefabConfig.Instance.prefab);
        }

        faults.NeedPlaces(File + " list", Dungeon.list, part => part.ID);
        foreach (var part in Dungeon.list)
        {
            faults.NeedOneOf($"{File} list {part.ID}.room_list", part.room_list,
                MetaPrefabPath.instance.PrefabPath.Keys, "template in PrefabConfig.json");
            // CheckLift adds up these sizes to find the borders between parts.
            faults.Need($"{File} list {part.ID}.size", part.size is >= 1 and <= 3, "rooms are 1 to 3 wide");
        }

        faults.NeedPlaces(File + " box", Dungeon.box, box => box.ID);
        foreach (var box in Dungeon.box)
        {
            faults.NeedRow($"{File} box {box.ID}.prefab", box.prefab, PrefabConfig.Instance.prefab);
            // Hidden multiplies by the minimum, so a box with a minimum of 0 could never secure a
            // goal.
            faults.Need($"{File} box {box.ID}", box.min >= 1 && box.min <= box.max, "must hold something");
        }
    }

    [Test]
    public void Chapters_and_goals()
    {
        faults.NeedPlaces(File + " chapter", Dungeon.chapter, chapter => chapter.ID);
        faults.NeedPlaces(File + " pass", Dungeon.pass, pass => pass.ID);
        foreach (var chapter in Dungeon.chapter)
        {
            foreach (var item in chapter.prize) faults.NeedRow($"{File} chapter {chapter.ID}.prize", item, ItemConfig.Instance.items);
            // With ten places to a chapter, chapter 3 looks at index (3 - 1) * 10 = 20, which is
            // place 3_1.
            faults.Need($"{File} chapter {chapter.ID}.CE",
                chapter.CE == Dungeon.checkpoint[(chapter.ID - 1) * DungeonConfig.CheckPointsPerChapter].fight,
                "must be what the first place of the chapter advises");
        }
    }

    [Test]
    public void The_dead_and_the_living()
    {
        const string file = "Tables/Zombies.json";
        // The monkey that a boss throws is always this row.
        const int thrownMonkey = 159;
        var characters = CharacterConfig.Instance;
        faults.NeedPlaces(file + " zombies", characters.zombies, zombie => zombie.ID);
        faults.NeedPlaces(file + " NPC", characters.NPC, npc => npc.ID);
        faults.Need($"{file} zombies {thrownMonkey}",
            characters.GetZombiesInfoById(thrownMonkey) is { model: ActorIds.Monkey }, "must be the monkey that is thrown");

        // The type argument joins the two arrays under their common base class, and the type name
        // in the row text tells a zombie from an NPC with the same ID.
        foreach (var actor in characters.zombies.Concat<EntityAttribute>(characters.NPC))
        {
            var row = $"{file} {actor.GetType().Name} {actor.ID}";
            faults.NeedOneOf(row + ".model", actor.model, MetaPrefabPath.instance.PrefabPath.Keys, "template in PrefabConfig.json");
            faults.Need(row + ".HP", actor.HP > 0, "must be above 0");
        }
        // A zombie with an amount of 0 draws no prize here, so its prize pool is not checked.
        foreach (var zombie in characters.zombies.Where(zombie => zombie.amount > 0))
            NeedPool($"{file} zombies {zombie.ID}.prize", zombie.prize, pool => pool.supplies);
        foreach (var npc in characters.NPC) faults.NeedRow($"{file} NPC {npc.ID}.talkId", npc.talkId, TalkConfig.Instance.talk);
    }
}
