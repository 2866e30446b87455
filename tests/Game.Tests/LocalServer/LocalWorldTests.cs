using System.Reflection;
using KeepTheLamp.LocalServer;
using Pb;

namespace KeepTheLamp.Tests.LocalServer;

public sealed class LocalWorldTests : LoggedIn
{
    [Test]
    public void The_way_to_the_home_screen_is_answered()
    {
        short[] way =
        [
            GameConst.GameConfigVersionRequest, GameConst.BagRequest, GameConst.HeroAttributeRequest, GameConst.HeroInfoRequest,
            GameConst.RpgGetMYCardTimeRequest, GameConst.RpgGetDiamondRequest, GameConst.RpgReformListRequest,
            GameConst.RpgBatteryRequest, GameConst.RpgWarItemRequest, GameConst.RpgGetPrestigeItem,
            GameConst.RpgGiftTriggerInfoRequest, GameConst.SpecialItemSyncRequest, GameConst.ShopOrderRequest,
            GameConst.OldGetCardTimeRequest, GameConst.DefendPassRequest, GameConst.FrequencyRequest,
            GameConst.SkillDataRequest, GameConst.UploadBaseAtkRequest,
        ];

        Assert.That(way.Where(command => line.ErrorOf(command) != ServerError.None), Is.Empty);
    }

    [Test]
    public void Every_command_has_somebody_who_answers_it()
    {
        var answered = typeof(Topic).Assembly.GetTypes()
            .SelectMany(type => type.GetMethods(BindingFlags.Instance | BindingFlags.NonPublic))
            .Select(method => method.GetCustomAttribute<AnswersAttribute>()?.CommandId).OfType<short>();

        Assert.That(answered, Is.EquivalentTo(Command.All().Keys));
    }

    [Test]
    public void Only_a_tester_can_have_his_bag_filled([Values] bool isTester)
    {
        var wish = new AddBagRequest { ItemList = { new Pb.BagItem { Id = ItemConfig.Broom, Count = 80 } } };
        Settings.Current.HasTesterCommands = isTester;
        line.Ask<AddBagResponse>(GameConst.AddBagRequest, wish);
        Settings.Current.HasTesterCommands = false;

        Assert.That(line.World.The<StoryBag>().items.GetValueOrDefault(ItemConfig.Broom) >= 80, Is.EqualTo(isTester));
    }

    [TestCase("", TestName = "Nothing at all is not understood")]
    [TestCase("EF 03 00 00 00 00", TestName = "A cut frame is not understood")]
    [TestCase("EF 03 FF FF FF 7F 01 00 00 00", TestName = "A frame that lies about its length is not understood")]
    [TestCase("01 00 00 00 00 00 01 00 00 00", TestName = "An unknown command is not understood")]
    [TestCase("EF 03 02 00 00 00 0A FF 01 00 00 00", TestName = "A garbled message is not understood")]
    public void Garbage(string hex)
    {
        var answer = line.Post(Convert.FromHexString(hex.Replace(" ", "")));
        Assert.That(answer.ErrorCode, Is.EqualTo((int)ServerError.BadRequest));
    }

    [TestCase("""{"Payments": {"orders": null}, "Purse": {"prestige": 7}}""")]
    [TestCase("""{"Payments": {"orders": [null]}, "Purse": {"prestige": 7}}""")]
    [TestCase("""{"Account": {"saved": {"unlocks": null, "items": null}}, "Purse": {"prestige": 7}}""")]
    [TestCase("""{"Account": null, "PrestigeItems": {"items": null}, "Purse": {"prestige": 7}}""")]
    public void Null_in_the_books_costs_nothing_else(string books)
    {
        line.Restart(books);
        line.LogIn();

        Assert.That(line.Ask<RpgGetPrestigeItemResponse>(GameConst.RpgGetPrestigeItem, new RpgGetPrestigeItem()).Prestige, Is.EqualTo(7));
    }

    [TestCase("")]
    [TestCase("{}")]
    [TestCase("""{"data": null}""")]
    public void A_login_without_its_data_is_not_understood(string data)
    {
        var login = Google.Protobuf.MessageExtensions.ToByteArray(new GameLoginRequest { Data = data });

        Assert.That(line.Post(new GameRequestFrame(GameConst.GameLoginRequest, login, 1).ToBytes()).ErrorCode,
            Is.EqualTo((int)ServerError.BadRequest));
    }
}
