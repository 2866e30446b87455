/*
 * Keeps the state of one story fight at a time and answers the requests to begin it, end it,
 * revive in it, or sweep a cleared stage. Begin charges the energy and resets the fields that End
 * and StandUp go by; while place is None, both refuse. End books items through SettleItems on
 * every report, pays a victory once through Reward, and frees place when the fight is closed.
 * Sweep stands apart: it pays for a stage in a single call and leaves the fields of an open fight
 * alone.
 */
using Pb;

namespace KeepTheLamp.LocalServer;

/// <summary>
/// Fights for the stages of the story mode. A victory is reported twice: the first answer brings the diamonds, the second one
/// the new level, so that the game can show the one after the other.
/// </summary>
internal sealed class Fights : Topic
{
    private const int None = -1;

    /// <summary>
    /// The stage index of the open fight. Stage 0 exists, so the empty value has to be negative.
    /// </summary>
    public int place = None;
    /// <summary>
    /// Fixed in Begin, because Reward raises hero.cleared and the comparison would no longer hold
    /// afterwards.
    /// </summary>
    public bool isFirstTime;
    public bool isWon;
    /// <summary>
    /// Counts the revives in this fight, and also selects the price of the next one.
    /// </summary>
    public int revives;

    /// <summary>
    /// What the hero has already got from this fight and used up in it. The second report repeats the first, so only the difference is
    /// booked.
    /// </summary>
    public Dictionary<int, int> found = [];
    /// <summary>
    /// Like found, this maps an item id to the amount already booked, and Begin empties it.
    /// </summary>
    public Dictionary<int, int> used = [];

    [Answers(GameConst.BeginDungeonRequest)]
    private BeginDungeonResponse Begin(BeginDungeonRequest request)
    {
        var hero = The<StoryHero>();
        // The stage right after the cleared ones may be entered too: with 3 cleared, 0 to 3 are
        // open, and 3 counts as the first time.
        if (request.Id < 0 || request.Id > hero.cleared) throw new Refusal(ServerError.StageLocked);

        // Paid before any field changes, so a refusal for lack of energy leaves the earlier fight
        // as it was. Rules also refuses here when the index has no row in the table.
        The<Energy>().Pay(Rules(request.Id).expend);
        (place, isFirstTime, isWon, revives) = (request.Id, request.Id == hero.cleared, false, 0);
        found.Clear();
        used.Clear();
        return new BeginDungeonResponse { Id = place, IsFirst = isFirstTime };
    }

    [Answers(GameConst.EndDungeonRequest)]
    private EndDungeonResponse End(EndDungeonRequest request)
    {
        // Without the test for None, a request with the id -1 would match while no fight is open.
        if (place == None || request.Id != place) throw new Refusal(ServerError.AlreadyDelivered);

        // Must run while place is still set, since the limit for finds comes from the rules of
        // that stage. Lost fights keep their finds as well.
        SettleItems(request);
        var hero = The<StoryHero>();
        if (request.IsWin == 0)
        {
            // A defeat reported after the first victory report only closes the fight, as the
            // reward has been paid already.
            if (!isWon) The<Purse>().Add(MoneyKind.Gold, Rules(place).DefeatGold);
            place = None;
            return new EndDungeonResponse();
        }
        if (!isWon)
        {
            // Set ahead of Reward, so the next report goes on to the closing answer instead of
            // paying again.
            isWon = true;
            return new EndDungeonResponse { Id = place, Diamond = Reward(request) };
        }

        place = None;
        // The flag marks the second answer.
        return new EndDungeonResponse { Id = hero.cleared, Energy = The<Energy>().Left, Lv = hero.level, Exp = hero.experience, Flag = 1 };
    }

    [Answers(GameConst.RpgDungeonReviveRequest)]
    private RpgDungeonReviveResponse StandUp(RpgDungeonReviveRequest _)
    {
        if (place == None || revives >= DropConfig.Instance.GetMaxReviveCount()) throw new Refusal(ServerError.NoMoreRevives);

        // Priced by the revives already made, so the first one asks for count 0. The counter rises
        // only once Pay has returned.
        var price = DropConfig.Instance.GetExpenseByCount(revives);
        The<Purse>().Pay(MoneyKind.Diamonds, price);
        revives++;
        return new RpgDungeonReviveResponse { Cash = price };
    }

    [Answers(GameConst.MoppingUpDungeonRequest)]
    private MoppingUpDungeonResponse Sweep(MoppingUpDungeonRequest request)
    {
        var (hero, bag) = (The<StoryHero>(), The<StoryBag>());
        // Stricter than Begin: with 3 stages cleared, only 0 to 2 can be swept.
        if (request.Id < 0 || request.Id >= hero.cleared) throw new Refusal(ServerError.NeverWon);
        // Checked before the energy is paid, so that a missing ticket costs nothing. StoryBag.Take
        // removes an entry that reaches zero, which is why looking for the key is enough.
        if (!bag.items.ContainsKey(ItemConfig.Broom)) throw new Refusal(ServerError.NoSweepTicket);

        var rules = Rules(request.Id);
        The<Energy>().Pay(rules.expend);
        var spent = new Pb.BagItem { Id = ItemConfig.Broom, Count = 1 };
        bag.Take(spent);

        var loot = new Loot(bag);
        foreach (var one in rules.award) loot.Add(one.id, one.count);
        foreach (var item in OpenBox(rules)) loot.Add(item, 1);
        The<Purse>().Add(MoneyKind.Gold, rules.gold);
        hero.Learn(rules.SweepExp);
        The<Tasks>().Count(TaskType.MOP_UP);
        return new MoppingUpDungeonResponse
        {
            Id = request.Id,
            Energy = The<Energy>().Left,
            Lv = hero.level,
            Exp = hero.experience,
            Coin = The<Purse>()[MoneyKind.Gold],
            ItemList = { loot.Items },
            UsedList = { spent },
        };
    }

    /// <returns>The diamonds for the first victory here; 0 for any further one.</returns>
    private int Reward(EndDungeonRequest request)
    {
        var (rules, bag, hero) = (Rules(place), The<StoryBag>(), The<StoryHero>());
        // The first victory adds F_award to the usual award, and does not replace it.
        foreach (var one in isFirstTime ? rules.award.Concat(rules.F_award) : rules.award) bag.Add(one.id, one.count);
        The<Purse>().Add(MoneyKind.Gold, rules.gold);
        hero.Learn(rules.EXP);

        var tasks = The<Tasks>();
        tasks.Count(TaskType.WIN);
        tasks.Count(TaskType.KILL, Math.Max(0, request.KillZombie));
        tasks.Count(TaskType.KILL_BOSS, Math.Max(0, request.KillBoss));
        if (!isFirstTime) return 0;

        // On a first time place equals hero.cleared, so this opens exactly one further stage.
        hero.cleared = place + 1;
        The<Purse>().Add(MoneyKind.Diamonds, rules.diamond);
        return rules.diamond;
    }

    private void SettleItems(EndDungeonRequest request)
    {
        var bag = The<StoryBag>();
        // One limit for all finds of the fight together. If 10 are possible and 7 are booked, a
        // report of 5 more of an item adds just 3.
        var most = MostFinds(Rules(place));
        foreach (var item in request.ItemList.Where(item => ItemConfig.Instance.GetItemInfoById(item.Id) != null))
            if (More(item, found, atMost: most - found.Values.Sum()) is > 0 and var count) bag.Add(item.Id, count);
        foreach (var item in request.UseItemList)
        {
            // Limited by what the bag holds now, so Take cannot refuse. Finds are booked first, so
            // that things found in this fight can also be used up in it.
            var count = More(item, used, atMost: bag.items.GetValueOrDefault(item.Id));
            bag.Take(new Pb.BagItem { Id = item.Id, Count = count });
        }
    }

    /// <summary>
    /// Returns how much of a reported total is new, and notes it in known. With 3 known, a report
    /// of 5 gives 2, and the same report again gives 0. Only what was granted is noted, so an
    /// amount cut off by atMost may still count later. The subtraction is done in long so that
    /// extreme counts cannot overflow.
    /// </summary>
    private static int More(Pb.BagItem reported, Dictionary<int, int> known, int atMost)
    {
        var more = (int)Math.Max(0, Math.Min((long)reported.Count - known.GetValueOrDefault(reported.Id), atMost));
        known[reported.Id] = known.GetValueOrDefault(reported.Id) + more;
        return more;
    }

    /// <summary>
    /// The greatest number of finds that a fight can bring: as if every box were full, and every zombie dropped the most.
    /// </summary>
    private static int MostFinds(CheckPointInfo rules)
    {
        var dungeon = DungeonConfig.Instance;
        var rooms = rules.room_set.Select(id => dungeon.GetRoomInfoById(id)!).ToList();
        var boxes = rooms.Sum(room => room.itemCount.Sum());
        var zombies = rooms.Sum(room => room.zombie.Sum(part => part.count) + room.count.Sum());
        // For example, 4 boxes of at most 3 things and 20 zombies dropping at most 2 give 12 + 40
        // = 52.
        return boxes * dungeon.box.Max(box => box.max) + zombies * CharacterConfig.Instance.zombies.Max(zombie => zombie.amount);
    }

    /// <summary>
    /// Picks one box among those of all rooms, each with the same chance. The result is lazy: the
    /// items are rolled while it is enumerated, so going through it twice would give different
    /// ones.
    /// </summary>
    private static IEnumerable<int> OpenBox(CheckPointInfo rules)
    {
        var dungeon = DungeonConfig.Instance;
        var boxes = rules.room_set.SelectMany(id => dungeon.GetRoomInfoById(id)!.itemInfo).ToList();
        if (boxes.Count == 0) return [];

        var box = boxes[Dice.Range(0, boxes.Count)];
        // Range leaves out its upper end, hence the + 1 below: a box of 2 to 4 things rolls from 2
        // up to, but not including, 5.
        var size = dungeon.GetBoxInfoById(box.boxId)!;
        return Enumerable.Range(0, Dice.Range(size.min, size.max + 1)).Select(_ => dungeon.GetRandomItemIdByPoolId(box.pool));
    }

    /// <summary>
    /// Turns a missing row into a refusal, which also stops Begin after the last stage has been
    /// cleared.
    /// </summary>
    private static CheckPointInfo Rules(int place) =>
        DungeonConfig.Instance.GetCheckPointInfo(place) ?? throw new Refusal(ServerError.StageLocked);
}
