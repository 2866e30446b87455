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
    public void What_nobody_answers_is_refused_with_a_sentence()
    {
        var error = line.ErrorOf(GameConst.RpgRankListRequest);

        Assert.That(error, Is.EqualTo(ServerError.Maintenance));
        Assert.That(ErrorCodeConfig.Instance.GetErrorCodeInfoById((int)error)!.errStr, Is.Not.Empty);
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

    [Test]
    public void A_world_that_cannot_be_read_is_kept_aside()
    {
        LogWatch.Expect("The file is kept as");
        line.Restart(() => File.WriteAllText(line.File, "{ \"Purse\": { \"gold\": "));
        line.LogIn();

        var kept = Directory.GetFiles(Path.GetDirectoryName(line.File)!, "*.unreadable").Single();
        Assert.That(File.ReadAllText(kept), Does.Contain("gold"));
    }
}
