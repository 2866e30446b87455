using KeepTheLamp.Tests;
using KeepTheLamp.Tests.Playthrough;

namespace KeepTheLamp.Bench.Story;

/// <summary>Plays the story for twenty minutes a day and never pays: he collects, goes further, goes back and gets harder.</summary>
/// <param name="isBold">He doesn't heed the power that a place advises, and goes back only after a defeat.</param>
internal sealed class StoryPlayer(LoggedInGame game, bool isBold)
{
    private const int SecondsADay = 20 * 60;

    /// <summary>So much of the advised power is enough for a try.</summary>
    private const float NearEnough = 0.97f;

    /// <summary>After a defeat he wants to be so much stronger, or to have slept on it.</summary>
    private const float Stronger = 1.03f;

    /// <summary>Diamonds go into energy and gold, at the lowest price only.</summary>
    private static int FairPrice => EnergyConfig.Instance.GetPrice(0);

    private static readonly int[] envelopes = [97, 98], coffees = [19, 20];

    private readonly HashSet<CheckPointInfo> lostToday = [];
    private double evening;

    public Bot Bot { get; } = new(game) { Habits = new Habits { LooksAround = true } };

    public List<Attempt> Attempts { get; } = [];

    public int Day { get; private set; }

    public static int Won => CombatMgr.Instance.HightMapIndex;

    public static bool IsThrough => Won == Places.Length;

    public double SecondsPlayed => Time.RealNow - evening;

    private static CheckPointInfo[] Places => DungeonConfig.Instance.checkpoint;

    private static HeroData Hero => HeroMgr.Instance.HeroDataInfo;

    private bool DaresNextPlace =>
        (isBold || Hero.fightPower >= NearEnough * Places[Won].fight)
        && (Attempts is not [.., { IsWon: false } defeat] || defeat.Day < Day || Hero.fightPower >= Stronger * defeat.Power);

    public void PlayADay()
    {
        if (Day++ > 0)
        {
            game.Pass(TimeSpan.FromDays(1));
            Bot.Restart();
        }
        evening = Time.RealNow;
        lostToday.Clear();
        Bot.BeginStory();
        Bot.FollowGuide();
        Bot.TakeFreeBag();
        GetHarder();
        while (!IsThrough && SecondsPlayed < SecondsADay && SetOut()) GetHarder();
        if (Hero.diamond >= FairPrice && EnergyConfig.Instance.GetGoldPrice(Hero.buyCoinCount) <= FairPrice) Bot.BuyGold();
        GetHarder();
        Bot.BuyFromShelf(IsWorthItsGold);
        GetHarder();
    }

    /// <returns>Whether he had the energy.</returns>
    private bool SetOut()
    {
        var place = DaresNextPlace ? Won : PlaceToGoBackTo();
        while (Hero.energe < Places[place].expend)
        {
            if (!coffees.Any(Bot.UseUp) && !BuyEnergy()) return false;
        }

        if (place == Won) Attempts.Add(new Attempt(Places[place], Day, Hero.level, Hero.fightPower, Bot.FightFor(place)));
        else if (HasBroom) Bot.Sweep(place);
        else if (!Bot.FightFor(place)) lostToday.Add(Places[place]);
        return true;
    }

    private static bool HasBroom => BagMgr.Instance.GetOwnedCount(ItemConfig.Broom) > 0;

    /// <summary>The last one pays best. Without a broom he takes the last that has no clock and hasn't beaten him today.</summary>
    private int PlaceToGoBackTo() => HasBroom
        ? Won - 1
        : Array.FindLastIndex(Places, Won - 1, place => (CombatPassType)place.pass != CombatPassType.CountDown && !lostToday.Contains(place));

    private bool BuyEnergy() =>
        Hero.diamond >= FairPrice && EnergyConfig.Instance.GetPrice(Hero.buyEnergyCount) == FairPrice && Bot.BuyEnergy();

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
        if (offer.priceType != ShopSellItem.ForGold || offer.price > Hero.coin) return false;

        var item = ItemConfig.Instance.GetItemInfoById(offer.id)!;
        return Outfitting.Worn.Any(piece => item.make == 0
            ? StrengthenConfig.Instance.Materials(piece.Kind, piece.NextStep.MaterialCost)
                .Any(cost => cost.Id == item.ID && cost.Count > BagMgr.Instance.GetOwnedCount(item.ID))
            : !piece.IsMaxStar && piece.Quality == item.level && Tools.Instance.GetServerItemType(piece.Kind) == item.make);
    }
}
