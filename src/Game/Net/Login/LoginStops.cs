using Pb;

namespace KeepTheLamp;

/// <summary>The screens that stop a login: the server asks for something, or doesn't let the player in.</summary>
internal static class LoginStops
{
    private const uint WantsName = 3;
    private const uint TooYoung = 4;

    private static readonly Dictionary<uint, Action> screens = new()
    {
        [WantsName] = AskForName,
        [TooYoung] = () => UIMgr.Instance.Open<UnderAgeTipsUI>(),
    };

    /// <param name="goOn">Continues the login after a notice that only has to be read.</param>
    public static void Show(GameLoginResponse answer, Action<GameLoginResponse> goOn)
    {
        if (screens.TryGetValue(answer.Status, out var show)) show();
        else QBDialogManger.Instance.Open<ServerInfoDialog>(dialog => dialog.OnShow(answer, goOn));
    }

    private static void AskForName() => UIMgr.Instance.OpenTips(
        LanguageConfig.Instance.GetUIStr("AuthenticationUI2"), () => UIMgr.Instance.Open<AuthenticationUI>(), App.Quit);
}
