/*
 * Plays one life: a stay at home, a walk to a building, a search and the walk back, until death,
 * the last day or the last building. Survivor and bag are shared with Fight and Household, so
 * blood, clock and goods are the same everywhere. Foes in buildings and streets go through
 * ClearTheWay, the big ones through MeetTheBoss. BeginnerBench reads the first days noted here
 * once Live has returned.
 */
namespace KeepTheLamp.Bench.Beginner;

/// <summary>
/// A plain player by the numbers of the tables: goes to the nearest building, searches it, runs when it gets bad,
/// eats when hungry and sleeps when tired. Knows no traders, no bottles and no defence nights.
/// </summary>
public sealed class Life
{
    private const int SecondsPerChest = 9;
    private const float StreetFight = 6f / 101;

    private readonly City city = new();
    private readonly Survivor survivor = new();
    private readonly Bag bag = new();
    private readonly Fight fight;
    private readonly Household household;
    private readonly Hunter hunter;
    private Tile tile;

    public Life()
    {
        fight = new Fight(survivor, bag);
        household = new Household(survivor, bag, fight);
        hunter = new Hunter(survivor);
        tile = city.Home;
        // Pick asks the fight about guns, so the fight must exist by now.
        Pick(MetaItemDropConfig.instance.Roll("Tutorial_NewGuid"));
    }

    /// <summary>
    /// Starts at 0.25, since the clock begins at six in the morning.
    /// </summary>
    public float Day => survivor.GameSeconds / 86400f;

    public float? FirstHungryDay => survivor.FirstHungryAt / 86400f;

    public float? FirstGunDay { get; private set; }

    public float? FirstBossDay { get; private set; }

    public void Live(int days)
    {
        while (survivor.IsAlive && Day < days)
        {
            household.Stay();
            // Each level weighs as much as four steps: level 1 at six steps scores 10 and beats
            // level 3 next door with 13.
            if (city.Unsearched.MinBy(building => building.Tile.StepsTo(city.Home) + 4 * building.Level) is not { } goal) return;

            Walk(goal.Tile);
            Search(goal);
            Walk(city.Home);
        }
    }

    private void Walk(Tile goal)
    {
        while (tile != goal && survivor.IsAlive)
        {
            tile = tile.OneStepTowards(goal);
            survivor.StepOnTheMap();
            if (tile != goal && Dice.Range(0f, 1f) < StreetFight) MeetTheStreet();
            MeetTheBoss();
            survivor.EatAndMend(bag);
        }
    }

    private void MeetTheStreet()
    {
        // Made for this one meeting and then dropped, so whoever is left standing is gone. Its
        // chests are never opened; they only set how many foes stand in the way.
        var street = new Building("Street", tile);
        street.Enter(survivor.Day);
        ClearTheWay(street);
    }

    private void Search(Building building)
    {
        building.Enter(survivor.Day);
        // A survivor too weak to go on leaves the remaining chests, and the building can be a goal
        // again after a rest.
        while (building.ChestsLeft > 0 && ClearTheWay(building))
        {
            survivor.SpendIndoors(SecondsPerChest);
            Pick(building.OpenChest());
            MeetTheBoss();
            survivor.EatAndMend(bag);
        }
    }

    /// <summary>
    /// True when the way to the next chest is free and the survivor is fit to take it. A foe who
    /// wasn't beaten stays first in line and has full blood at the next try.
    /// </summary>
    private bool ClearTheWay(Building building)
    {
        while (survivor.CanGoOn && building.InTheWay is { } foe)
        {
            if (!fight.IsWorthIt(foe, building.Level))
            {
                // Takes the building off the list for good, not just for this visit.
                building.Forget();
                return false;
            }
            if (fight.Against(foe, fight.StartBlood(foe, building.Level), building.Level) == 0) Pick(building.RemoveNext());
            survivor.EatAndMend(bag);
        }
        return survivor.CanGoOn;
    }

    private void MeetTheBoss()
    {
        if (!survivor.IsAlive || hunter.Arrived() is not { } boss) return;

        FirstBossDay ??= Day;
        // A wounded one goes on with the blood it had left. Storing 0 tells the hunter to move on
        // to the next.
        hunter.BloodLeft = fight.Against(boss, hunter.BloodLeft ?? fight.StartBlood(boss, 1), 1);
        if (hunter.BloodLeft == 0) Pick(MetaItemDropConfig.instance.Roll(boss.ID.TrimEnd('a')));
    }

    private void Pick(List<MetaCombineInfo> found)
    {
        foreach (var item in found)
        {
            // Checks each find as a whole: one that is too heavy stays behind, while a lighter one
            // after it may still fit.
            if (bag.Weight + MetaItemConfig.instance.GetMetaItemByID(item.metaID)!.weight * item.num <= GameVariable.PlayerInitWeight)
                bag.Add(item.metaID, item.num);
        }
        if (fight.HasGun) FirstGunDay ??= Day;
    }
}
