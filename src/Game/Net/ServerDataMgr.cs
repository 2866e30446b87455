using Google.Protobuf;

namespace KeepTheLamp;

/// <summary>
/// Everything that the game asks its server once the player has logged in. The commands of a topic, such as the bag, lie in
/// that topic's folder: <c>Ask(GameConst.BagRequest, new BagRequest(), BagResponse.Parser, BagMgr.Instance.InitData)</c>.
/// </summary>
public sealed partial class ServerDataMgr : Singleton<ServerDataMgr>
{
    private bool isOrderOpen;

    /// <summary>Whether this run of the program began with a login at the store.</summary>
    public bool IsFirstLogin { get; set; }

    /// <param name="request">The request. The player's id is filled in here.</param>
    /// <param name="apply">Called with the answer. It isn't called after a refusal, whose reason the player reads.</param>
    /// <param name="showLoading">Covers the screen until the answer has come.</param>
    /// <param name="refused">Called after a refusal.</param>
    /// <param name="unanswered">Called when no answer came: the server may or may not have done it. Code that pays for something finds out
    /// here.</param>
    private static void Ask<T>(
        short commandId, IMessage request, MessageParser<T> parser, Action<T>? apply = null,
        bool showLoading = true, Action<int>? refused = null, IfLost ifLost = IfLost.TellPlayer, Action? unanswered = null,
        bool tellsRefusal = true)
        where T : IMessage<T>
    {
        request.Descriptor.FindFieldByName("uuid").Accessor.SetValue(request, GlobalConfig.PLAYER_ID);

        var proxy = new GameHttpRequestProxy();
        proxy.SetProperty(showLoading, ifLost);
        proxy.SendRequest(commandId, request, parser, answer =>
        {
            if (ErrorCodeOf(answer) is not 0 and var errorCode)
            {
                if (tellsRefusal) NetworkNotices.ShowRefusal(errorCode);
                refused?.Invoke(errorCode);
            }
            else apply?.Invoke(answer);
        }, unanswered);
    }

    /// <summary>
    /// Sends a request that costs something. A second one is ignored until the first is answered: it is only a second press of the same
    /// button.
    /// </summary>
    /// <param name="failed">Called when the request was refused or no answer came.</param>
    /// <returns>Whether the request was sent.</returns>
    private bool Order<T>(short commandId, IMessage request, MessageParser<T> parser, Action<T> apply, Action? failed = null)
        where T : IMessage<T>
    {
        if (isOrderOpen) return false;

        isOrderOpen = true;
        Ask(commandId, request, parser, answer =>
        {
            isOrderOpen = false;
            apply(answer);
        }, refused: _ => Fail(), unanswered: Fail);
        return true;

        void Fail()
        {
            isOrderOpen = false;
            failed?.Invoke();
        }
    }

    /// <summary>Some kinds of answers have no error code.</summary>
    private static int ErrorCodeOf(IMessage answer) =>
        (int)(answer.Descriptor.FindFieldByName("errorCode")?.Accessor.GetValue(answer) ?? 0);
}
