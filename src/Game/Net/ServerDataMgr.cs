using Google.Protobuf;

namespace KeepTheLamp;

/// <summary>
/// Everything that the game asks its server once the player has logged in. The commands of a topic, such as the bag, lie in
/// that topic's folder: <c>Ask(GameConst.BagRequest, new BagRequest(), BagResponse.Parser, BagMgr.Instance.InitData)</c>.
/// </summary>
public sealed partial class ServerDataMgr : Singleton<ServerDataMgr>
{
    private bool isOrderOpen;

    /// <summary>This run of the program began with a login at the store.</summary>
    public bool IsFirstLogin { get; set; }

    /// <param name="request">Who asks is filled in here.</param>
    /// <param name="apply">Called with an answer that isn't a refusal: of a refusal the player reads why, and nothing else happens.</param>
    /// <param name="showLoading">Covers the screen until the answer is there.</param>
    /// <param name="refused">For the few refusals that lead somewhere.</param>
    /// <param name="useRetry">For what nobody can go on without: a failure offers to try again.</param>
    /// <param name="unanswered">The server may or may not have done it. Who has paid for something finds out here.</param>
    private static void Ask<T>(
        short commandId, IMessage request, MessageParser<T> parser, Action<T>? apply = null,
        bool showLoading = true, Action<int>? refused = null, bool useRetry = false, Action? unanswered = null, bool tellsRefusal = true)
        where T : IMessage<T>
    {
        request.Descriptor.FindFieldByName("uuid").Accessor.SetValue(request, GlobalConfig.PLAYER_ID);

        var proxy = new GameHttpRequestProxy();
        proxy.SetProperty(showLoading, useRetry);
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

    /// <summary>Asks for what costs something, one at a time: a second press before the answer is the same wish.</summary>
    /// <param name="failed">It was refused, or no answer came.</param>
    /// <returns>Whether it was sent.</returns>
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
