/*
 * Brings a logged-in game into states in which a question or a short message is on the screen, one
 * method for each state. The plain dialogs go through QBDialogManger and the short message through
 * TipsMgr. The NewTipUI states go through Ask, which fills and opens the question and returns it
 * so that the costs can be added afterwards.
 */
namespace KeepTheLamp.Tests.Ui;

public static class QuestionScreens
{
    private const int WeakCannons = 5;

    /// <summary>
    /// The cast gives the bare null a type, from which PopDialog can infer its type argument.
    /// </summary>
    [ScreenState]
    public static void CommonMsgDialog(LoggedInGame game) =>
        QBDialogManger.Instance.PopDialog(DialogConfig.CommonMsgDialog, Say("Dialog_Announce_03"), (Action?)null);

    [ScreenState]
    public static void CommonMsgOneBtnDialog(LoggedInGame game) =>
        QBDialogManger.Instance.PopDialog(DialogConfig.CommonMsgOneBtnDialog, Say("Save_Damaged"), Say("Button_OK"), (Action?)null);

    [ScreenState]
    public static void NewTipUI_with_what_it_costs_the_body(LoggedInGame game)
    {
        game.NewRun();
        var tip = Ask(showItemType: 2);
        tip.SetItem2Param([20, 35, 400]);
        tip.SetDiamondCost(120);
    }

    [ScreenState]
    public static void NewTipUI_with_what_it_costs(LoggedInGame game) => Ask(showItemType: 1).SetItem1Param("30", "for 1");

    [ScreenState]
    public static void Welcome_with_a_short_message(LoggedInGame game) => TipsMgr.Instance.OpenTips(Say("Store_Done"));

    private static NewTipUI Ask(int showItemType)
    {
        var question = new NewTipData();
        question.SetContent(LanguageConfig.Instance.GetTipsStr(WeakCannons));
        question.SetShowItem(showItemType);
        question.SetLeftBtn(Say("Button_Go"), null);
        question.SetRightBtn(Say("Button_Cancel"), null);
        var tip = UIMgr.Instance.Open<NewTipUI>();
        tip.GenerateTip(question);
        return tip;
    }

    private static string Say(string key) => QuillBoxFacade.I18N.GetText(key);
}
