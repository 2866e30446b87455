/*
 * Brings a logged-in game to the windows around the login, one state per method. Some are reached
 * by a tap on the title and some are opened directly; the rest go through Stop, which shows what a
 * given login answer would bring, without asking a server.
 */
using Pb;

namespace KeepTheLamp.Tests.Net;

public static class LoginScreens
{
    [ScreenState]
    public static void AgreementUI(LoggedInGame game) => game.Tap("Title/Links/Agreement");

    [ScreenState]
    public static void AgreementUI_privacy(LoggedInGame game) => game.Tap("Title/Links/Privacy");

    [ScreenState]
    public static void AgeNoticeUI(LoggedInGame game) => game.Tap("Title/Links/Age");

    [ScreenState]
    public static void TipsUI(LoggedInGame game) => Stop(new GameLoginResponse { Status = 3 });

    [ScreenState]
    public static void AuthenticationUI(LoggedInGame game) => UIMgr.Instance.Open<AuthenticationUI>();

    [ScreenState]
    public static void UnderAgeTipsUI(LoggedInGame game) => Stop(new GameLoginResponse { Status = 4 });

    [ScreenState]
    public static void NewTipUI_log_out(LoggedInGame game)
    {
        // The button to log out is on this notice, so it has to be open first, with half a second
        // to appear.
        UnderAgeTipsUI(game);
        game.Step(0.5f);
        game.Tap(game.Find<UnderAgeTipsUI>("UnderAgeTipsUI").logOutBtn.SceneObject);
    }

    [ScreenState]
    public static void DuringLoginDialog(LoggedInGame game) => QBDialogManger.Instance.PopDialog(DialogConfig.DuringLoginDialog);

    [ScreenState]
    public static void DuringLoginDialog_taking_long(LoggedInGame game)
    {
        DuringLoginDialog(game);
        // Long enough for the button to try again, which the window lacks at first.
        game.Step(seconds: 4);
    }

    [ScreenState]
    public static void ServerInfoDialog(LoggedInGame game) => Stop(new GameLoginResponse
    {
        Status = 1,
        Notice = "The server is being mended and opens again at six. A newer version of the game is ready.",
        Link = "https://made.up/news",
    });

    [ScreenState]
    public static void NetworkErrorDialog(LoggedInGame game) =>
        NetworkNotices.OfferRetry(GameHttpRequestProxy.ERROR_DECODE_DATA, () => { });

    /// <summary>
    /// The callback does nothing, so a choice made in the window starts no new login.
    /// </summary>
    private static void Stop(GameLoginResponse answer) => LoginStops.Show(answer, _ => { });
}
