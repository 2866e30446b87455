using KeepTheLamp.Tests.Progression;

namespace KeepTheLamp.Tests.Screens;

public static class TitleDoorScreens
{
    [ScreenState]
    public static void SettingDialog_on_the_title(LoggedInGame game) => game.TapThrough("Title/Bar/Settings");

    [ScreenState]
    public static void GainItemsUI_with_boxes_for_a_gift_code(LoggedInGame game)
    {
        game.TapThrough("Title/Bar/Settings", "SettingDialog/Rows/More/CodeBtn");
        var dialog = game.Find<CDKeyDialog>("CDKeyDialog");
        dialog.cdKey.text = "LADDER";
        dialog.exchangeBtn.Click();
        game.WaitForServer().Step(1);
    }

    [ScreenState]
    public static void AnnounceDialog(LoggedInGame game) => game.TapThrough("Title/Bar/News");

    [ScreenState]
    public static void TreasureBoxListDialog_empty(LoggedInGame game) => game.TapThrough("Title/Bar/Boxes");

    [ScreenState]
    public static void TreasureBoxListDialog(LoggedInGame game)
    {
        Current.Account.boxNum = 2;
        VoManger.instance.Save();
        game.WaitForServer().TapThrough("Title/Bar/Boxes");
    }

    [ScreenState]
    public static void TreasureBoxInfoDialog(LoggedInGame game)
    {
        Current.Account.skilVoList.Add(new SkillVo { ID = SkillIds.CleanPlate, level = 5 });
        List<ItemVo> rewards = [new() { metaID = SkillIds.CleanPlate, num = 3 }, new() { metaID = Goods.PackedLunch, num = 2 }];
        QBDialogManger.Instance.Open<TreasureBoxInfoDialog>(dialog => dialog.OnShow(rewards));
    }

    [ScreenState]
    public static void ChoiceSkillDialog(LoggedInGame game)
    {
        Current.Account.skilVoList.AddRange(
            [new SkillVo { ID = SkillIds.CleanPlate, level = 4 }, new SkillVo { ID = SkillIds.ThickSkin, level = 1 }]);
        Current.Account.AddItemNum(40, SkillIds.CleanPlate);
        Current.Account.AddItemNum(4, SkillIds.ThickSkin);
        QBDialogManger.Instance.Open<ChoiceSkillDialog>();
    }

    [ScreenState]
    public static void LeaderboardDialog(LoggedInGame game) => game.TapThrough("Title/Bar/Rankings");

    [ScreenState]
    public static void RankListUI(LoggedInGame game)
    {
        game.NewRun().Named().EnterEmptyRoom();
        game.WaitForServer().Press(Key.L);
        game.WaitForServer().Step(0.5f);
    }

    [ScreenState]
    public static void RankListUI_with_a_unit(LoggedInGame game)
    {
        RankListUI(game);
        game.Tap("RankListUI/ContentPanel/Tabs/RankTab_2/Pages/RankHead_6");
    }

    [ScreenState]
    public static void PlayerGameInfoUI(LoggedInGame game)
    {
        RankListUI(game);
        game.Tap("RankListUI/ContentPanel/List/Viewport/Content/RankListItem");
        game.WaitForServer().Step(0.5f);
    }
}
