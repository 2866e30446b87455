using KeepTheLamp.Tests.ScreenCheck;
using static KeepTheLamp.Tests.WorldMap.OnTheMap;

namespace KeepTheLamp.Tests.WorldMap;

public sealed class CardTests
{
    [TestCase(GlobalConfig.I18N_EN)]
    [TestCase(GlobalConfig.I18N_ZH)]
    public void The_words_of_every_building_fit_on_its_card(string language)
    {
        using var game = new LoggedInGame(language);
        game.NewRun().OpenMap();
        foreach (var part in GlobalConfig.FINAL_MISSION_IDS)
            Current.Run.TryToAddHistory(part, TalkHistoryVo.TYPE_MISSION_ITEM);
        foreach (var building in Map.allBuildingVoList.DistinctBy(building => building.metaBuildingType))
        {
            Logic.ClickAtEmptyTile(building.Tile);
            game.Step(0.3f);
            Assert.That(TextCheck.FindFaults(language), Is.Empty, building.metaBuildingType);
            game.Press(Key.Escape);
        }
    }

    [Test]
    public void A_tap_beside_the_card_turns_it_to_another_building_or_puts_it_away()
    {
        using var game = new LoggedInGame();
        game.NewRun();
        var home = Map.SafeHouse!.Tile;
        game.OpenMap(home).TapTile(new(home.x, home.y + 2));

        ClickOn(home);
        Assert.That((IsOpen(DialogConfig.BigMapBuildingSafeHouseDialog), QBDialogManger.Instance.GetOpenUICount()), Is.EqualTo((true, 1)));
        ClickOn(new(home.x - 1, home.y));
        Assert.That((QBDialogManger.Instance.GetOpenUICount(), Logic.IsWaiting), Is.EqualTo((0, true)));

        void ClickOn(QBIntVector2 tile)
        {
            var place = TestGame.PlaceOf(BigMapUtils.GetTileCenterPos(tile));
            Input.Press(Input.Mouse, place);
            game.Step();
            game.Release(place);
            game.Step(0.3f);
        }
    }
}
