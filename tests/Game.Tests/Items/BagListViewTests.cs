using KeepTheLamp.Tests.Modes.Fights;

namespace KeepTheLamp.Tests.Items;

public sealed class BagListViewTests
{
    [Test]
    public void A_click_counts_although_the_server_answers_while_the_button_is_down()
    {
        using var game = new LoggedInGame();
        var jacket = game.WellOff().Press("Bottom/Hero").Find("Content/Equip24/View");
        var point = TestGame.PlaceOf(jacket);

        game.Press(jacket);
        ServerDataMgr.Instance.OnRpgGetDiamondRequest();
        game.WaitForServer();
        game.Release(point);

        Assert.That(UIMgr.Instance.GetOpen<EquipInfoUI>(), Is.Not.Null);
    }
}
