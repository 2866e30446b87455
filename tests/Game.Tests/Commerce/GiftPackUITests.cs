using Pb;

namespace KeepTheLamp.Tests.Commerce;

public sealed class GiftPackUITests : OfferTest
{
    private const int ThirdDay = 101;

    private static GiftPackVo Packs => VoManger.instance.giftPackVo;

    [Test]
    public void Every_pack_costs_and_holds_what_it_shows()
    {
        game.NewRun().EnterSafeHouse();
        foreach (var pack in GiftPackConfig.Instance.GiftPack)
        {
            Packs.SetGiftPackActive(ThirdDay, pack.ID, null);
            game.WaitFor("HomeOffers/GiftPackBtn");
            var (before, shown) = (Owned(), ShownIn(game.Hit(Key.I).Find("GiftPackUI")));
            var price = TextOf("GiftPackUI/ContentPanel/BuyBtn/Text");
            game.Hit(Key.Z);
            Pay(price);
            game.PutGainsAway();
            Assert.That(GainedSince(before), Is.EquivalentTo(shown).And.Not.Empty, pack.shopID);
            Assert.That(Packs.giftPackList, Is.Empty);
        }
        var owned = Owned();
        game.CloseAndContinue();
        Assert.That(GainedSince(owned), Is.Empty);
        Assert.That(GiftPackMgr.Instance.CheckTriggerAvailable(ThirdDay), Is.False);
    }

    [Test]
    public void A_new_pack_shows_itself_once_and_its_button_goes_with_its_time()
    {
        game.ShowsNewPacks = true;
        game.NewRun().OnDay(4).EnterSafeHouse().WaitFor("GiftPackUI");
        game.Hit(Key.Escape).CloseAndContinue().EnterSafeHouse().Step(seconds: 5);
        Assert.That(UIMgr.Instance.GetOpen<GiftPackUI>(), Is.Null);
        Assert.That(TextOf("HomeOffers/GiftPackBtn/Time"), Is.EqualTo("02:00:00"));

        game.Pass(TimeSpan.FromSeconds(7201));
        game.Step(seconds: 1.1f);
        Assert.That(SceneObject.FindActive("HomeOffers/GiftPackBtn"), Is.Null);
    }

    [TestCase(40_000u, ExpectedResult = 2u, TestName = "A grade beyond 16 bits counts as the lowest")]
    [TestCase(0u, ExpectedResult = 2u)]
    [TestCase(5u, ExpectedResult = 6u)]
    public uint A_purchase_raises_the_grade(uint told)
    {
        GiftPackMgr.Instance.OnServerDataRet(new RpgGiftTriggerInfoResponse { RechargeGrade = told });
        GiftPackMgr.Instance.OnBuyFinish(ThirdDay);
        game.WaitForServer();

        var grade = 0u;
        new GameHttpRequestProxy().SendRequest(GameConst.RpgGiftTriggerInfoRequest,
            new RpgGiftTriggerInfoRequest { Uuid = GlobalConfig.PLAYER_ID },
            RpgGiftTriggerInfoResponse.Parser, answer => grade = answer.RechargeGrade);
        game.WaitForServer();
        return grade;
    }
}
