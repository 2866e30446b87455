/*
 * Plays the way from the title to a new run: choosing hero, tools, skill and difficulty, paying
 * for them, and backing out. Most tests open a screen through a screen state, go on by taps or
 * keys as a player would, and then compare the account and the run. Where something must last, the
 * game is restarted before the comparison, so that the values come from what was saved and not
 * from memory.
 */
using static KeepTheLamp.Tests.Screens.NewRunScreens;

namespace KeepTheLamp.Tests.Screens;

public sealed class NewRunChoiceTests : LoggedInTest
{
    [Test]
    public void Only_the_topmost_page_is_seen_and_the_one_below_comes_back()
    {
        NewRunScreens.ChoiceDifficultyDialog(game);
        Assert.That(Seen(), Is.EqualTo(["ChoiceDifficultyDialog"]));
        game.TapThrough("ChoiceDifficultyDialog/OkBtn");
        Assert.That(Seen(), Is.EqualTo(["StartGameDialog"]));

        // Pages that lie below stay in the scene with alpha 0, so finding a page is not enough to
        // call it seen.
        static string[] Seen() =>
            [.. SceneObject.FindAll<QBDialogWrap>().Where(wrap => wrap.group.alpha > 0).Select(wrap => wrap.target.SceneObject.Name)];
    }

    [Test]
    public void What_was_packed_and_picked_comes_along()
    {
        NewRunScreens.StartGameDialog(game);
        game.TapThrough("StartGameDialog/Difficulty/ChangeBtn", "ChoiceDifficultyDialog/Easy", "ChoiceDifficultyDialog/OkBtn");
        game.TapThrough("StartGameDialog/StartBtn");
        game.WaitUntil(() => Scenes.Current == "TutorialScene");
        // The save is finished before the crash, so this tests what the start of a run writes, not
        // a write that was broken off.
        game.RestartAfterCrash(SaveFile.FinishWriting);

        Assert.That(Current.Run.isValidData);
        Assert.That(MetaDifficultyConfig.instance.CurSelectDiff, Is.EqualTo(EDifficulty.easy));
        Assert.That(Current.Player.GetOwnItemNumByMetaId(Goods.Bread), Is.EqualTo(3));
        // The packed lunch is gone from the account and its bread is in the run, while the belt
        // stays in the account.
        Assert.That(
            (Current.Account.GetItemVoNum(Goods.PackedLunch), Current.Account.GetItemVoNum(Goods.CaretakersBelt), Current.Account.coins),
            Is.EqualTo((0, 1, 950)));
    }

    [TestCase(1)]
    [TestCase(2)]
    [TestCase(5)]
    public void Hammering_on_start_begins_one_run_with_the_tools_in_it(int framesApart)
    {
        NewRunScreens.StartGameDialog(game);
        for (var presses = 0; presses < 20 && Scenes.Current == GlobalConfig.SCENE_WELCOME; presses++)
        {
            game.Press(Key.Enter);
            // The press itself counts as one frame, so 1 adds no wait and 5 adds four frames of
            // 1/60 s. The loop ends as soon as the welcome scene is left, or after 20 presses.
            game.Step((framesApart - 1) / 60f);
        }
        game.WaitUntil(() => Scenes.Current == "TutorialScene");

        // Three pieces of bread and no lunch left show that the tools were handed over once,
        // however many presses came.
        Assert.That((Current.Player.GetOwnItemNumByMetaId(Goods.Bread), Current.Account.GetItemVoNum(Goods.PackedLunch)),
            Is.EqualTo((3, 0)));
    }

    [Test]
    public void Confirming_a_purchase_twice_does_not_begin_a_run_with_the_first_hero()
    {
        NewRunScreens.ChoiceHeroDialog(game);
        // The second Enter arrives when the server has already answered the purchase. It must not
        // count as the start of a run, so the coach is unlocked but no run is valid.
        foreach (var key in (Key[])[Key.Digit3, Key.Enter, Key.Enter])
        {
            game.Press(key);
            game.WaitForServer().Step(0.4f);
        }

        Assert.That((Heroes.IsUnlocked(GlobalConfig.CHARACTER_COACH), Current.Run.isValidData), Is.EqualTo((true, false)));
    }

    [Test]
    public void A_tool_fills_one_slot_only_and_outlives_closing_the_game()
    {
        NewRunScreens.ChoiceToolsDialog(game);
        game.TapThrough("ChoiceToolsDialog/Slot2");
        Assert.That(game.Find(ToolRow(Goods.PackedLunch) + "/BuyBtn").IsActiveSelf);

        game.Restart();
        // Read after the restart: tapping the second slot has neither used up the lunch nor added
        // another.
        Assert.That(Current.Account.GetItemVoNum(Goods.PackedLunch), Is.EqualTo(1));
    }

    /// <summary>
    /// The two sides of the price of 120: with 119 nothing is bought and nothing is taken, with 120
    /// exactly nothing is left.
    /// </summary>
    [TestCase(119, ExpectedResult = "locked, 119")]
    [TestCase(120, ExpectedResult = "unlocked, 0")]
    public string The_coach_costs_diamonds(int diamonds)
    {
        game.AfterLostRun().Owning(diamonds: diamonds);
        game.TapThrough("Title/Menu/Game/Begin", "ChoiceHeroDialog/Coach/UnlockBtn", "DiamondConfirmDialog/OkBtn");
        // Goes by what the dialog offers: the coach counts as unlocked when the button to choose
        // her is shown.
        var isOffered = game.Find<ChoiceHeroBtnSwith>("ChoiceHeroDialog/Coach").choiceBtn.IsActiveSelf;
        return $"{(isOffered ? "unlocked" : "locked")}, {Current.Account.diamond}";
    }

    [Test]
    public void The_coach_is_also_for_sale_in_the_middle_of_a_run()
    {
        Items.BagScreens.ChangeRoleUI(game);
        // The diamonds arrive while the screen is already open, and the purchase must still go
        // through.
        game.Owning(diamonds: 120).Step(0.4f);
        game.TapThrough("ChangeRoleUI/ContentPanel/LeftBtn", "ChangeRoleUI/ContentPanel/UnlockBtn", "DiamondConfirmDialog/OkBtn");
        game.TapThrough("ChangeRoleUI/ContentPanel/ChangeBtn");

        Assert.That((Current.Run.playerCharacterType, Current.Account.diamond), Is.EqualTo((GlobalConfig.CHARACTER_COACH, 0)));
    }

    [Test]
    public void Whoever_backs_out_of_a_new_game_keeps_the_old_one_as_it_was()
    {
        NewRunScreens.AskNewGameDialog(game);
        // Easy is tapped, but neither OkBtn of the difficulty nor StartBtn follows, so nothing may
        // be kept of it.
        game.TapThrough("AskNewGameDialog/OkBtn", "ChoiceHeroDialog/PrepareBtn",
            "StartGameDialog/Difficulty/ChangeBtn", "ChoiceDifficultyDialog/Easy");
        game.CloseAndContinue();

        // The day is counted from 0, so a stored 11 is day 12.
        Assert.That((Current.Run.date.day + 1, MetaDifficultyConfig.instance.CurSelectDiff), Is.EqualTo((12, EDifficulty.hard)));
    }

    [TestCase(false, TestName = "A won night does not come back in a new run")]
    [TestCase(true, TestName = "A won night does not come back in the next city")]
    public void Copy(bool isNextCity)
    {
        game.NewRun().OnDay(20);
        VoManger.instance.SaveBackUp();
        game.WaitForServer();
        // Makes sure that there is a backup at all. Without one, the last assertion would hold for
        // the wrong reason.
        Assert.That(VoManger.instance.LoadBackUpData(isLoadData: false));

        if (isNextCity) VoManger.instance.EnterNextRound();
        else game.NewRun();
        // With no valid run, the restart has a reason to fall back on the backup. Both values stay
        // false only if the old one is not used.
        Current.Run.isValidData = false;
        game.Restart();

        Assert.That((Current.Run.isValidData, VoManger.instance.UseBackUpSuccess), Is.EqualTo((false, false)));
    }

    [Test]
    public void In_a_later_city_the_run_begins_at_home()
    {
        NewRunScreens.StartGameDialog(game);
        // Must come before StartBtn, as the start decides on the scene: here MainScene, where the
        // other tests arrive in TutorialScene.
        RoundMgr.Instance.CurRoundInfo.SetData(3, 2);
        game.TapThrough("StartGameDialog/StartBtn");
        game.WaitUntil(() => Scenes.Current == "MainScene");

        Assert.That(Current.Building, Is.SameAs(Current.Map.SafeHouse));
    }

    [Test]
    public void A_skill_rises_for_its_chips_and_can_then_be_chosen()
    {
        const string Row = "ChoiceSkillDialog/List/Viewport/Content/Skill02";
        TitleDoorScreens.ChoiceSkillDialog(game);
        game.Step(0.4f);
        game.TapThrough(Row + "/UpgradeBtn", Row + "/ChoiceBtn");
        game.Restart();

        var account = Current.Account;
        // The chips are counted under the id of the skill itself, so 0 means that the upgrade to
        // level 5 used them all.
        Assert.That((account.GetSkillNowLevel(SkillIds.CleanPlate), account.GetItemVoNum(SkillIds.CleanPlate), account.choiceSkillMetaID),
            Is.EqualTo((5, 0, SkillIds.CleanPlate)));
    }
}
