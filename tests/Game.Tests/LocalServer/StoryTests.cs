using KeepTheLamp.LocalServer;
using Pb;

namespace KeepTheLamp.Tests.LocalServer;

public sealed class StoryTests : LoggedIn
{
    private const int Screws = 58;
    private const int ChairLeg = 2;

    // The server's numbers for kinds of things
    private const int Weapon = 1;
    private const int Supply = 3;

    [Test]
    public void A_victory_pays_at_the_first_report_and_raises_the_level_at_the_second()
    {
        var begun = line.Ask<BeginDungeonResponse>(GameConst.BeginDungeonRequest, new BeginDungeonRequest());
        var first = Report();
        var second = Report();
        var third = line.Ask<BeginDungeonResponse>(GameConst.BeginDungeonRequest, new BeginDungeonRequest { Id = 2 });

        var rules = DungeonConfig.Instance.checkpoint[0];
        var screws = rules.award.Concat(rules.F_award).Where(one => one.id == Screws).Sum(one => one.count) + 3;
        Assert.Multiple(() =>
        {
            Assert.That(begun.IsFirst, Is.True);
            Assert.That((first.Flag, first.Diamond), Is.EqualTo((0, rules.diamond)));
            Assert.That((second.Flag, second.Id, second.Lv), Is.EqualTo((1, 1, 2)));
            Assert.That(Count(Screws), Is.EqualTo(screws), "what was found is credited once");
            Assert.That(third.ErrorCode, Is.EqualTo((int)ServerError.StageLocked));
        });
    }

    [Test]
    public void A_piece_is_made_from_its_parts_and_gives_most_of_them_back()
    {
        Report(begin: true);
        Report();
        var weapon = WeaponConfig.Instance.GetWeaponInfoById(ChairLeg)!;
        var parts = Count(weapon.makeId);

        Assert.That(Make(ChairLeg), Is.EqualTo(ServerError.None));
        Assert.That(Make(ChairLeg), Is.EqualTo(ServerError.AlreadyOwned));
        Assert.That(Count(weapon.makeId), Is.LessThan(parts));

        line.Ask<RpgWearResponse>(GameConst.RpgWearEquipRequest, new RpgWearEquipRequest { Ntype = Weapon, Id = ChairLeg });
        Assert.That(TakeApart(ChairLeg), Is.EqualTo(ServerError.StillWorn));

        line.Ask<RpgWearResponse>(GameConst.RpgWearEquipRequest, new RpgWearEquipRequest { Ntype = Weapon, Id2 = ChairLeg });
        Assert.That(TakeApart(ChairLeg), Is.EqualTo(ServerError.None));
        Assert.That(Count(weapon.makeId), Is.EqualTo(parts * StrengthenConfig.Instance.GetBreakDownFactor()).Within(1));
    }

    [Test]
    public void Energy_comes_back_with_time_but_not_beyond_its_limit()
    {
        var rules = EnergyConfig.Instance.GetEnergyTipsInfo()!;
        var seen = new List<int> { Energy };

        line.Ask<BeginDungeonResponse>(GameConst.BeginDungeonRequest, new BeginDungeonRequest());
        seen.Add(Energy);
        clock.Pass(TimeSpan.FromSeconds(rules.RecInterval * 1.5));
        seen.Add(Energy);
        clock.Pass(TimeSpan.FromSeconds(rules.RecInterval * 0.5));
        seen.Add(Energy);
        clock.Pass(TimeSpan.FromDays(1));
        seen.Add(Energy);

        var spent = DungeonConfig.Instance.checkpoint[0].expend;
        Assert.That(seen.Select(energy => energy - rules.StoreMax), Is.EqualTo(new[] { 0, -spent, 1 - spent, 2 - spent, 0 }));
    }

    [Test]
    public void Energy_that_cannot_be_paid_does_not_raise_the_price()
    {
        var price = EnergyConfig.Instance.GetEnergyTipsInfo()!.Cost[0];
        for (var i = 0; i < 3; i++) Assert.That(BuyEnergy().ErrorCode, Is.EqualTo((int)ServerError.NotEnoughDiamonds));

        line.World.TakeOver(new SavedAccount { diamonds = price });

        Assert.That(BuyEnergy().ErrorCode, Is.Zero);
    }

    [Test]
    public void Something_used_up_in_a_fight_makes_room_for_something_else()
    {
        int[] supplies = [1, 2, 3, 4];
        Report(begin: true, found: supplies);
        Report();
        foreach (var item in supplies[..3]) Assert.That(Carry(item), Is.EqualTo(ServerError.None));
        Assert.That(Carry(4), Is.EqualTo(ServerError.NoFreeSlot));

        line.Ask<BeginDungeonResponse>(GameConst.BeginDungeonRequest, new BeginDungeonRequest());
        line.Ask<EndDungeonResponse>(
            GameConst.EndDungeonRequest, new EndDungeonRequest { UseItemList = { new Pb.BagItem { Id = 1, Count = 3 } } });

        Assert.That(Carry(4), Is.EqualTo(ServerError.None));
    }

    private RpgBuyEnergyResponse BuyEnergy() =>
        line.Ask<RpgBuyEnergyResponse>(GameConst.RpgBuyEnergyRequest, new RpgBuyEnergyRequest { Type = EnergyConfig.Energy });

    private ServerError Carry(int item) => (ServerError)line.Ask<RpgWearResponse>(
        GameConst.RpgWearEquipRequest, new RpgWearEquipRequest { Ntype = Supply, Id = item }).ErrorCode;

    private int Energy => line.Ask<HeroAttributeResponse>(GameConst.HeroAttributeRequest, new HeroAttributeRequest()).Energy;

    private EndDungeonResponse Report(bool begin = false, params int[] found)
    {
        if (begin) line.Ask<BeginDungeonResponse>(GameConst.BeginDungeonRequest, new BeginDungeonRequest());
        return line.Ask<EndDungeonResponse>(GameConst.EndDungeonRequest, new EndDungeonRequest
        {
            IsWin = 1,
            ItemList = { found.Append(Screws).Select(id => new Pb.BagItem { Id = id, Count = 3 }) },
        });
    }

    private int Count(int item)
    {
        var bag = line.Ask<BagResponse>(GameConst.BagRequest, new BagRequest());
        return bag.ItemList.Concat(bag.ChipList).FirstOrDefault(one => one.Id == item)?.Count ?? 0;
    }

    private ServerError Make(int weapon) => (ServerError)line.Ask<RpgMixEquipResponse>(
        GameConst.RpgMixEquipRequest, new RpgMixEquipRequest { Id = weapon, Ntype = Weapon }).ErrorCode;

    private ServerError TakeApart(int weapon) => (ServerError)line.Ask<RpgResolveEquipResponse>(
        GameConst.RpgResolveEquipRequest, new RpgResolveEquipRequest { Id = weapon, Ntype = Weapon }).ErrorCode;
}
