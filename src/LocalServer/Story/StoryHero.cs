/*
 * Holds the hero's level, experience and progress, and reports them at login and on request. Learn
 * is how fights and sweeps raise the level; cleared is moved on by a first victory and read by
 * other topics to fit stages, prices and offers to the player. Both reports gather the rest from
 * the other topics at the moment of asking.
 */
using Pb;

namespace KeepTheLamp.LocalServer;

/// <summary>The hero of the story mode: how far he has come, and what he has learnt on the way.</summary>
internal sealed class StoryHero : Topic
{
    private static int Highest => HeroConfig.Instance.GetHeroInfoByIndex(0).Max_level;

    public int level = 1;
    /// <summary>
    /// Counts from the last level-up, not from the start.
    /// </summary>
    public int experience;

    /// <summary>How many stages are cleared; the next one has this index.</summary>
    public int cleared;
    public int guideStep;

    /// <summary>The gold that a victory pays at the last place that the hero has cleared.</summary>
    internal int GoldOfANight => DungeonConfig.Instance.checkpoint[Math.Max(0, cleared - 1)].gold;

    /// <summary>
    /// Can climb several levels at once: if level 1 needs 100 and level 2 needs 150, 270 points
    /// lead from level 1 to level 3 with 20 left. At the highest level the points just pile up.
    /// </summary>
    internal void Learn(int points)
    {
        experience += points;
        while (level < Highest && experience >= HeroConfig.Instance.GetHeroUpgradeByLevel(level).UpgradeExp)
            experience -= HeroConfig.Instance.GetHeroUpgradeByLevel(level++).UpgradeExp;
    }

    [Answers(GameConst.SeverLoginRequest)]
    private ServerLoginResponse Enter(SeverLoginRequest request)
    {
        // Comes first, so that a refused token ends the login before anything is gathered.
        The<Account>().CheckToken(request.Token);

        var purse = The<Purse>();
        var identity = The<Identity>();
        var payments = The<Payments>();
        // Reading Left also books the energy that has come back since the last count.
        return new ServerLoginResponse
        {
            Energy = The<Energy>().Left,
            FightPower = The<Outfit>().FightPower,
            Exp = experience,
            Level = level,
            CurMapIndex = cleared,
            Coin = purse[MoneyKind.Gold],
            BuyCount = The<Energy>().Bought,
            BuyCoinCount = The<Energy>().GoldBought,
            IsFirstPay = The<StoryGifts>().First,
            IsFirstPayOld = The<SurvivalGifts>().First,
            NewHand = guideStep,
            FreeCard = The<Parcels>().FreeToday,
            TotalPay = payments.total,
            PlayerName = identity.name,
            ChangeName = identity.renames,
            Age = identity.age,
            Prestige = purse[MoneyKind.Prestige],
            Getrewards = { identity.rewards },
            TotalPayOld = payments.total,
        };
    }

    [Answers(GameConst.HeroAttributeRequest)]
    private HeroAttributeResponse Show(HeroAttributeRequest _) => new()
    {
        Energy = The<Energy>().Left,
        FightPower = The<Outfit>().FightPower,
        Exp = experience,
        Level = level,
        Coin = The<Purse>()[MoneyKind.Gold],
        TotalPay = The<Payments>().total,
    };

    [Answers(GameConst.RpgNewHandRequest)]
    private RpgNewHandResponse NoteGuide(RpgNewHandRequest request)
    {
        // Stored as reported, so the step may also go back.
        guideStep = request.Id;
        return new RpgNewHandResponse { Id = guideStep };
    }
}
