/*
 * Tests the skills of the bot one at a time: travelling and clearing, searching, trading, and
 * failing when it is stuck. Each test prepares a run, gives the game to a new Bot, calls the skill
 * and reads the outcome from the state of the game.
 */
using KeepTheLamp.LocalServer;
using KeepTheLamp.Tests.Actors.People;

namespace KeepTheLamp.Tests.Playthrough;

public sealed class BotTests : LoggedInTest
{
    [Test]
    public void It_walks_from_home_to_a_building_and_clears_it()
    {
        var bot = new Bot(game.NewRun().Carrying(Goods.Axe).EnterSafeHouse());
        var shop = Sight.Map.allBuildingVoList.Where(building => building.metaBuildingType == "Grocery_1").MinBy(Travelling.StepsTo)!;

        bot.TravelTo(shop);
        bot.ClearBuilding();
        // Both are checked before Leave, while the hero is still in the building.
        Assert.That(Sight.Enemies, Is.Empty);
        Assert.That(Sight.DarkRooms, Is.Empty);
        bot.Leave();

        Assert.That(shop.discoveredRate, Is.Positive);
    }

    [Test]
    public void It_leaves_what_it_has_no_room_for_if_no_chest_takes_its_ballast()
    {
        var bot = new Bot(game.NewRun().EnterEmptyRoom());
        // The number of pieces is set to the greatest weight he can carry, to load him down before
        // he finds the chest.
        game.Server.The<PrestigeItems>().items[Goods.Cement] = Current.Vitals.maxWeight;
        ServerDataMgr.Instance.OnRpgGetPrestigeItem(isAddToBag: true);
        game.WaitForServer();
        var place = Sight.Hero.Position + new Vector2(3, 0);
        var chest = Resources.Load<ObjectTemplate>("Prefab/Rooms/Common/Chests/Crate")!.Copy(null, place).GetComponent<SceneChestBox>()!;
        game.Step();
        // Single also demands that the room has no other chest, so the painkillers surely lie in
        // the one made above.
        Current.Building!.allPassiveCreateStuffList.OfType<ChestVo>().Single().itemVoList = [One(Goods.Painkillers)];

        bot.Search(chest);

        Assert.That(Sight.TopWindow, Is.Null);
    }

    [Test]
    public void It_pays_for_nothing_with_the_same()
    {
        const int Plenty = 60;
        var bot = new Bot(game.NewRun().OnDay(2, 10).Carrying(Goods.Scrap, Plenty));
        Current.Run.storageBox.AddItemVoNumInChest(One(Goods.Scrap), Plenty);
        var trader = NpcVisitTests.WalkUpTo(game, "PostOffice");
        // The trader is made to offer scrap, the very thing that the hero has to pay with. A bag
        // that still holds 60 shows that nothing was swapped.
        var person = (NPCActorVo)trader.vo!;
        (person.npcMetaID, person.tradeItemList) = (ActorIds.CaptainParking, [One(Goods.Scrap)]);

        bot.DoBusiness();

        Assert.That(Sight.Bag.Single(item => item.metaID == Goods.Scrap).num, Is.EqualTo(Plenty));
    }

    [Test]
    public void Where_it_gets_no_further_it_fails_with_a_picture_and_its_last_steps()
    {
        var bot = new Bot(game.NewRun().EnterEmptyRoom());
        // Without an exit sign Leave can't succeed, so it has to end in the exception that Stuck
        // makes.
        foreach (var exit in SceneObject.FindAll<SceneExitSign>()) exit.SceneObject.Destroy();

        var message = Assert.Throws<AssertionException>(bot.Leave)!.Message;

        // Cuts the path out of the message of Bot.Stuck, between "The screen: " and the line
        // break. The message ends with the newest step of the diary, so a change to either text
        // must be made here too.
        var picture = new FileInfo(message.Split("The screen: ")[1].Split('\n')[0]);
        Assert.That((picture.Exists, message.EndsWith("leaves")), Is.EqualTo((true, true)));
        picture.Directory!.Delete(recursive: true);
    }

    private static ItemVo One(string id)
    {
        var item = ItemVo.GetNewOne(id, 0);
        item.num = 1;
        return item;
    }
}
