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
        Assert.That(Sight.Enemies, Is.Empty);
        Assert.That(Sight.DarkRooms, Is.Empty);
        bot.Leave();

        Assert.That(shop.discoveredRate, Is.Positive);
    }

    [Test]
    public void Where_it_gets_no_further_it_fails_with_a_picture_and_its_last_steps()
    {
        var bot = new Bot(game.NewRun().EnterEmptyRoom());
        foreach (var exit in SceneObject.FindAll<SceneExitSign>()) exit.SceneObject.Destroy();

        var message = Assert.Throws<AssertionException>(bot.Leave)!.Message;

        var picture = new FileInfo(message.Split("The screen: ")[1].Split('\n')[0]);
        Assert.That((picture.Exists, message.EndsWith("leaves")), Is.EqualTo((true, true)));
        picture.Directory!.Delete(recursive: true);
    }
}
