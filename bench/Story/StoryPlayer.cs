using KeepTheLamp.Tests;
using KeepTheLamp.Tests.Playthrough;

namespace KeepTheLamp.Bench.Story;

/// <summary>Plays the story for twenty minutes a day and never pays: he collects, goes further, goes back and gets harder.</summary>
/// <param name="isBold">The player doesn't heed the power that a place advises, and goes back only after a defeat.</param>
internal sealed class StoryPlayer(LoggedInGame game, bool isBold)
{
    private const int SecondsADay = 20 * 60;

    /// <summary>The share of the advised power that the player wants to have before a try.</summary>
    private const float Safe = 1.02f;

    /// <summary>How much stronger the player wants to be after a defeat, if he hasn't slept on it.</summary>
    private const float Stronger = 1.03f;

    /// <summary>How many of the last places that he has won pay nearly alike.</summary>
    private const int PlacesInTurn = 5;

    /// <summary>A player with so many diamonds pays twice the fair price for gold, too.</summary>
    private const int Plenty = 200;

    /// <summary>Diamonds go into energy and gold, at the lowest price.</summary>
    private static int FairPrice => EnergyConfig.Instance.GetPrice(0);

    // Ids in the table of items: the first two hold gold, the others give energy.
    private static readonly int[] envelopes = [97, 98], coffees = [19, 20];

    private readonly List<int> lostToday = [];
    private double evening;
    private int sweptToday;

    public Bot Bot { get; } = new(game) { Habits = new Habits { LooksAround = true } };

    public List<Attempt> Attempts { get; } = [];

    public List<Evening> Evenings { get; } = [];

    /// <summary>How often he has fought for each place that was won already.</summary>
    public Dictionary<int, int> Repeats { get; } = [];

    /// <summary>How often he lacked the energy for a place, and drank a coffee or bought some.</summary>
    public int Refills { get; private set; }

    public int Day { get; private set; }

    public static int Won => CombatMgr.Instance.HightMapIndex;

    public static bool IsThrough => Won == Places.Length;

    public double SecondsPlayed => Time.RealNow - evening;

    private static CheckPointInfo[] Places => DungeonConfig.Instance.checkpoint;

    private bool DaresNextPlace =>
        (isBold || Current.Hero.fightPower >= Safe * Places[Won].fight)
        && (Attempts is not [.., { IsWon: false } defeat] || defeat.Day < Day || Current.Hero.fightPower >= Stronger * defeat.Power);

    private static bool WantsGold =>
        EnergyConfig.Instance.GetGoldPrice(Current.Hero.buyCoinCount)
        <= Math.Min(Current.Hero.diamond, Current.Hero.diamond < Plenty ? FairPrice : 2 * FairPrice);

    /// <summary>How often he has fought for a place until he had won it. The guide leads him through the first ones.</summary>
    public int TriesFor(int place) => Math.Max(1, Attempts.Count(attempt => attempt.Place == Places[place]));

    public void PlayADay()
    {
        if (Day++ > 0)
        {
            game.Pass(TimeSpan.FromDays(1));
            Bot.Restart();
        }
        evening = Time.RealNow;
        lostToday.Clear();
        sweptToday = 0;
        var (wonBefore, repeatsBefore) = (Won, Repeats.Values.Sum());
        Bot.BeginStory();
        Bot.FollowGuide();
        Bot.TakeFreeBag();
        GetHarder();
        while (!IsThrough && SecondsPlayed < SecondsADay && SetOut()) GetHarder();
        while (WantsGold && Bot.BuyGold()) { }
        GetHarder();
        Bot.BuyFromShelf(IsWorthItsGold);
        GetHarder();
        Evenings.Add(new Evening(SecondsPlayed / 60, Won - wonBefore, Repeats.Values.Sum() - repeatsBefore, sweptToday));
    }

    /// <returns>Whether the player had the energy.</returns>
    private bool SetOut()
    {
        var place = DaresNextPlace ? Won : PlaceToGoBackTo();
        while (Current.Hero.energe < Places[place].expend)
        {
            if (!coffees.Any(Bot.UseUp) && !BuyEnergy()) return false;
            Refills++;
        }

        if (place == Won) Attempts.Add(new Attempt(Places[place], Day, Current.Hero.level, Current.Hero.fightPower, FightFor(place)));
        else if (HasBroom)
        {
            Bot.Sweep(place);
            sweptToday++;
        }
        else
        {
            FightFor(place);
            Repeats[place] = Repeats.GetValueOrDefault(place) + 1;
        }
        return true;
    }

    private bool FightFor(int place)
    {
        var isWon = Bot.FightFor(place);
        if (!isWon) lostToday.Add(place);
        return isWon;
    }

    private static bool HasBroom => BagMgr.Instance.GetOwnedCount(ItemConfig.Broom) > 0;

    /// <summary>
    /// He sweeps the last, which pays best. Of the last few he fights the one that he has gone back to least, but none that has a clock
    /// or beat him today.
    /// </summary>
    private int PlaceToGoBackTo() => HasBroom
        ? Won - 1
        : Enumerable.Range(0, Won).Reverse()
            .Where(place => (CombatPassType)Places[place].pass != CombatPassType.CountDown && !lostToday.Contains(place))
            .Take(PlacesInTurn).MinBy(place => Repeats.GetValueOrDefault(place));

    private bool BuyEnergy() =>
        Current.Hero.diamond >= FairPrice && EnergyConfig.Instance.GetPrice(Current.Hero.buyEnergyCount) == FairPrice && Bot.BuyEnergy();

    private void GetHarder()
    {
        if (Sight.All<SetUpSceneUI>().Single().taskRedTip.IsActive) Bot.TakeWhatIsDue();
        Bot.OpenFreeParcels();
        while (envelopes.Any(Bot.UseUp)) { }
        Bot.PutOnTheBest();
        Bot.Compose();
        Bot.TakeSparesApart();
        Bot.AddStars();
        Bot.Strengthen();
    }

    /// <summary>Gold that is left at the end of the evening buys chips for a star, and metal that a weapon waits for.</summary>
    private static bool IsWorthItsGold(ShopSellItem offer)
    {
        if (offer.priceType != ShopSellItem.ForGold || offer.price > Current.Hero.coin) return false;

        var item = ItemConfig.Instance.GetItemInfoById(offer.id)!;
        // Metal, whose "make" is 0, strengthens a piece. Chips give it a star.
        return Outfitting.Worn.Any(piece => item.make == 0
            ? StrengthenConfig.Instance.Materials(piece.Kind, piece.NextStep.MaterialCost)
                .Any(cost => cost.Id == item.ID && cost.Count > BagMgr.Instance.GetOwnedCount(item.ID))
            : !piece.IsMaxStar && piece.Quality == item.level && Tools.Instance.GetServerItemType(piece.Kind) == item.make);
    }
}
