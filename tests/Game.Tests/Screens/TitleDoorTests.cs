using KeepTheLamp.Tests.Progression;

namespace KeepTheLamp.Tests.Screens;

public sealed class TitleDoorTests : LoggedInTest
{
    [Test]
    public void A_box_holds_a_tool_for_the_next_run()
    {
        TitleDoorScreens.TreasureBoxListDialog(game);
        game.TapThrough("TreasureBoxListDialog/OpenBtn");
        Assert.That(UIMgr.Instance.CheckUIIsOpen(nameof(GainItemsUI)));
        game.RestartAfterCrash(SaveFile.FinishWriting);

        Assert.That(Current.Account.boxNum, Is.EqualTo(1));
        Assert.That(MetaItemConfig.instance.GetMetaItemByID(Current.Account.outGameItemVoList.Single().metaID)!.isShowInPrepare,
            Is.EqualTo(1));
    }

    [Test]
    public void Without_the_server_only_the_boxes_he_has_are_opened()
    {
        TitleDoorScreens.TreasureBoxListDialog(game);
        for (var i = 0; i < 3; i++) TreasureBoxListDialogMediator.OnOpenTreasureBoxLocal();

        Assert.That((Current.Account.boxNum, Current.Account.outGameItemVoList.Sum(tool => tool.num)), Is.EqualTo((0, 2)));
    }

    [TestCase(false, false, ExpectedResult = false, TestName = "A new player has to accept the agreement")]
    [TestCase(true, false, ExpectedResult = true, TestName = "Without the box to tick, nobody is locked out")]
    [TestCase(false, true, ExpectedResult = true, TestName = "A hot fix can spare players the agreement")]
    public bool Counts_as_accepted(bool isBoxHidden, bool isFixed)
    {
        if (isFixed) HotFixes.Run("test", "hotfix('WelcomeSceneStartHelper', 'IsCancelAggement', function() return true end)");
        var title = Scenes.Load(GlobalConfig.SCENE_WELCOME);
        game.WaitUntil(() => title.IsDone);
        if (isBoxHidden) SceneObject.FindAll<WelcomeSceneStartHelper>().Single().agreementToggle.SceneObject.SetActive(false);
        game.WaitFor("Title/Menu/Game/Begin");
        game.WaitForServer();

        return WelcomeSceneStartHelper.CheckAgreement();
    }

    [Test]
    public void Chips_of_a_mastered_skill_become_coins()
    {
        var before = Current.Account.coins;
        TitleDoorScreens.TreasureBoxInfoDialog(game);
        game.Step(0.4f);
        game.TapThrough("TreasureBoxInfoDialog/OkBtn");

        Assert.That((Current.Account.coins - before, Current.Account.GetItemVoNum(SkillIds.CleanPlate),
            Current.Account.GetItemVoNum(Goods.PackedLunch)), Is.EqualTo((5, 0, 2)));
    }

    [Test]
    public void A_won_city_enters_the_list_of_survivals_which_is_drawn_anew_each_time()
    {
        int Lines() => game.Find("LeaderboardDialog/List/Viewport/Content").Children.Count;
        TitleDoorScreens.LeaderboardDialog(game);
        var others = Lines();

        Current.Account.playerNickName = "Anna";
        NetworkGameLeaderBoardLogic.SendFinishTimeToLeaderboard(
            new GameDateTime { secondFromStart = (int)new TimeSpan(90, 2, 3, 4).TotalSeconds });
        game.TapThrough("LeaderboardDialog/CloseBtn", "Title/Bar/Rankings");

        Assert.That(Lines(), Is.EqualTo(others + 1));
        Assert.That(game.Find<Text>("LeaderboardDialog/Mine/Place").text, Is.EqualTo("1"));
        Assert.That(game.Find<Text>("LeaderboardDialog/Mine/Value").text, Is.EqualTo("90d 2h 3min"));
        Assert.That(game.Find<Text>("LeaderboardDialog/Mine/Name").text, Is.EqualTo("Anna"), "as typed on the runway");

        game.Restart();
        Assert.That(Current.Account.playerNickName, Is.EqualTo("Anna"), "which the next ending offers");
    }

    [Test]
    public void Every_page_of_the_rankings_shows_the_player()
    {
        TitleDoorScreens.RankListUI(game);
        foreach (var page in RankConfig.Instance.SubRank)
        {
            game.TapThrough($"RankListUI/ContentPanel/Tabs/RankTab_{page.group}/Pages/{page.pageName}");
            Assert.That(game.Find<Text>("RankListUI/ContentPanel/Mine/Place").text, Does.Match(@"^\d+$"), page.pageName);
        }
        Assert.That(game.Find<Text>("RankListUI/ContentPanel/Mine/Value").text,
            Is.EqualTo(RoundConfig.Instance.GetRoundCityInfo(0).City_name));
    }

    [Test]
    public void The_thanks_for_the_real_name_form_come_once()
    {
        ServerDataMgr.Instance.OnAuthenticationRequest("Ann", "110101199003077758");
        game.WaitForServer().Agree().NewRun().WithRadioSilence();
        var before = Current.Player.GetOwnItemNumByMetaId(Goods.Sandwich);
        game.Enter(GlobalConfig.SCENE_MAP).WaitForServer().RestartAfterCrash(SaveFile.FinishWriting);
        game.CloseAndContinue().WaitForServer();

        Assert.That(Current.Player.GetOwnItemNumByMetaId(Goods.Sandwich) - before, Is.EqualTo(3));
    }
}
