using KeepTheLamp.Tests.Playthrough;
using static KeepTheLamp.Tests.Playthrough.Sight;

namespace KeepTheLamp.Tests.Safehouse;

public sealed class GardenTests : ChoreTest
{
    private static SafeHouseGarden Garden => All<SafeHouseGarden>().First(garden => garden.index == 0);

    [Test]
    public void A_plot_is_dug_planted_and_after_a_restart_harvested()
    {
        Stocked(game).EnterSafeHouse();
        PayAsShown(bot.Open<FixGardenDialog>(Garden).priceView, Key.Enter, () => Garden.Plot.isAlreadyFixed);
        var offer = bot.Open<GardenPlantDialog>(Garden);
        var crop = offer.Crop;
        PayAsShown(offer.priceView, Key.Enter, () => Garden.Plot.isDuringUse);
        Assert.That(bot.Tend(Garden), Is.False, "It isn't ripe");

        game.CloseAndContinue().EnterSafeHouse();
        var looks = new List<Picture?>();
        for (var third = 0; third <= 3; third++)
        {
            Garden.Plot.finishTime -= third == 0 ? 0 : crop.timeCost / 3;
            game.Step(2.1f);
            looks.Add(Garden.look.image);
        }
        Assert.That(looks, Is.Unique);

        var owned = Owned(crop.ID);
        Assert.That(bot.Tend(Garden));
        Assert.That(Owned(crop.ID) - owned, Is.EqualTo(crop.gainNum));
        Assert.That(Run.GetOrCreateGardenVo(1).isAlreadyFixed, Is.False);
    }

    [Test]
    public void Fertiliser_takes_six_hours_off_and_an_advert_four_fifths()
    {
        ChoreScreens.GardenHarvestDialog(game);
        var (left, bags) = (Garden.Plot.SecondsLeft, Owned(GlobalConfig.FERTILIZER_META_ID));
        game.Step(0.4f);
        game.Press(Key.F);
        Assert.That(left - Garden.Plot.SecondsLeft, Is.EqualTo(6 * GameDateTime.HOUS_SECOND));
        Assert.That(bags - Owned(GlobalConfig.FERTILIZER_META_ID), Is.EqualTo(1));

        Garden.Plot.finishTime = Run.date.secondFromStart + 1000;
        QuillBoxFacade.NOTIFY.Broadcast(NotifyConfig.GARDEN_DIALOG_CLICK_AD_SPEED_UP_BTN, 0);
        Assert.That(Garden.Plot.SecondsLeft, Is.EqualTo(200));
    }
}
