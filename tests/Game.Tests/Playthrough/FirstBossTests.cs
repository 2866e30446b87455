/*
 * Shows that a counted kit is enough to beat the Dustman. MeetDustman prepares the street and
 * returns the boss, Kill fights him, and the assertions read what is left. The seed goes to
 * EnterStreet, so each test names the street it fights in.
 */
using KeepTheLamp.Tests.WorldMap;
using static KeepTheLamp.Tests.Playthrough.Sight;

namespace KeepTheLamp.Tests.Playthrough;

public sealed class FirstBossTests : LoggedInTest
{
    [Test]
    public void A_pistol_35_rounds_and_three_bandages_are_enough([Values(1, 2, 3)] int seed)
    {
        var boss = MeetDustman(seed, (Goods.Pistol, 1), (Goods.PistolRounds, 35), (Goods.Bandage, 3));
        new Bot(game).Kill(boss);

        TestContext.Out.WriteLine(
            $"Left: {Vitals.currentBlood} health, {Count(Goods.PistolRounds)} rounds, {Count(Goods.Bandage)} bandages");
        Assert.That(VoManger.instance.giftPackVo.killBossCount, Is.EqualTo(1));
    }

    [Test]
    public void Grenades_are_thrown_and_save_rounds()
    {
        var boss = MeetDustman(seed: 1, (Goods.Pistol, 1), (Goods.PistolRounds, 35), (Goods.Bandage, 3), (Goods.Grenade, 3));
        new Bot(game).Kill(boss);

        // Zero means that all three grenades were used.
        Assert.That(Count(Goods.Grenade), Is.Zero);
        Assert.That(Count(Goods.PistolRounds), Is.Positive);
    }

    private static int Count(string item) => Survivor.GetOwnItemNumByMetaId(item);

    private ZombieObjectHolder MeetDustman(int seed, params (string Item, int Count)[] kit)
    {
        game.NewRun();
        Run.date.day = 5;
        // The boss goes on the player's own tile before the street is entered, so that he turns up
        // there.
        OnTheMap.PutBoss(ActorIds.Dustman, OnTheMap.Map.player.Tile);
        game.EnterStreet(seed).Step(0.5f);
        // Removes the zombies already present, so that Single below finds the boss alone.
        All<ZombieObjectHolder>().ForEach(zombie => zombie.SceneObject.Destroy());
        // The copy allows items to be taken out of the bag during the loop. Afterwards the kit is
        // all he has in it.
        foreach (var item in Bag.ToList()) Survivor.SubItemVoNumInBag(item, item.num);
        foreach (var (item, count) in kit) VoManger.instance.AddItemToBag(item, count);

        game.WaitUntil(() => All<ZombieObjectHolder>().Any(), "The Dustman");
        game.Step();
        return All<ZombieObjectHolder>().Single();
    }
}
