using Google.Protobuf;
using Pb;

namespace KeepTheLamp;

/// <summary>
/// One request to the game server and its answer. Create a new object for each request and send it once. Either the
/// answer arrives, or the player is told why not. If the answer to an order gets lost, the game asks for it by the order's number:
/// the server sends the same answer again.
/// </summary>
[NoScripts]
public sealed class GameHttpRequestProxy
{
    public const int ERROR_DECODE_DATA = -100;
    public const int ERROR_HTTP_RESPONSE = -101;

    private static int nextNumber = 1;

    static GameHttpRequestProxy() => StartValues.Keep(typeof(GameHttpRequestProxy));

    private readonly int number = nextNumber++;

    private Action<IMessage>? finished;
    private Action? failed;
    private MessageParser answerParser;
    private short command;
    private byte[] frame;

    /// <summary>The request that asks for a lost answer by the order's number. It doesn't repeat the order.</summary>
    private byte[]? lookUp;
    private int codeOfLoss;
    private bool showsLoading;
    private IfLost ifLost;
    private bool isErrorReport;

    private bool AsksPlayer => ifLost is IfLost.AskPlayer or IfLost.AskUntilAnswered;

    public void SetProperty(bool isShowLoadingIcon, IfLost ifLost)
    {
        showsLoading = isShowLoadingIcon;
        this.ifLost = ifLost;
    }

    /// <param name="onError">Called after each attempt that fails, but not while the game still asks whether an order was done.</param>
    public void SendRequest<T>(short commandId, IMessage request, MessageParser<T> parser, Action<T>? onFinish, Action? onError = null)
        where T : IMessage<T>
    {
        Log.Info($"==========_commandID==========={commandId}");
        Log.Info("==========_data===========" + MessageLog.Text(request));

        finished = answer => onFinish?.Invoke((T)answer);
        failed = onError;
        answerParser = parser;
        isErrorReport = commandId == GameConst.ErrorStackTraceRequest;
        command = commandId;
        frame = new GameRequestFrame(commandId, request.ToByteArray(), number).ToBytes();
        if (!AsksPlayer && GameConst.IsOrder(commandId, request)) lookUp = LookUp();
        DoSend();
    }

    /// <summary>Cancels the request, because the object that sent it is gone. An answer that still comes is ignored.</summary>
    public void Dispose()
    {
        finished = null;
        failed = null;
        ifLost = IfLost.TellPlayer;
    }

    private byte[] LookUp()
    {
        // Any request that changes nothing will do: the server goes by the order's number, and sends the answer to the order.
        var question = new RpgGetDiamondRequest { Uuid = GlobalConfig.PLAYER_ID };
        return new GameRequestFrame(GameConst.RpgGetDiamondRequest, question.ToByteArray(), number).ToBytes();
    }

    private void DoSend()
    {
        Web.Post(GlobalConfig.GAME_SERVER_URL, frame, OnComplete);
        if (showsLoading) Tools.Instance.ShowLoading(true);
    }

    private void OnComplete(byte[]? body, bool isErrorStatus)
    {
        if (showsLoading) Tools.Instance.ShowLoading(false);

        if (body == null) OnLoss(ERROR_HTTP_RESPONSE, "[Network] response in error no data");
        else if (body.Length == 0) OnLoss(ERROR_DECODE_DATA);
        else if (Decode(body, isErrorStatus) is { } answer) Finish(answer);
    }

    private void Finish(IMessage answer)
    {
        Log.Info("=======OnReceivePostResult===data======" + MessageLog.Text(answer));
        finished?.Invoke(answer);
        finished = null;
    }

    /// <returns>Null after a failure, which is dealt with here.</returns>
    private IMessage? Decode(byte[] body, bool isErrorStatus)
    {
        try
        {
            var response = GameResponseFrame.Parse(body);
            // Something between game and server may answer with a page of its own, though the server has done the order.
            if (isErrorStatus && response.ErrorCode != 0 && !ErrorCodeConfig.Instance.Has(response.ErrorCode)) OnLoss(response.ErrorCode);
            else if (response.ErrorCode != 0) OnError(response.ErrorCode, isAnswered: true);
            // After a look-up, the command tells the answer to the order from that to the question. Else a server may write any command.
            else if (frame != lookUp || response.CommandId == command) return answerParser.ReadKnown(response.Message);
            // The server doesn't know the number: the order never reached it, and now never will. Or the server remembers no numbers.
            else OnError(codeOfLoss);
        }
        catch (Exception fault) when (fault is FormatException or InvalidProtocolBufferException)
        {
            OnLoss(ERROR_DECODE_DATA, "[Network] Decode error:\n" + fault.Message);
        }
        return null;
    }

    /// <summary>No answer came, so the server may have done the order or not.</summary>
    private void OnLoss(int code, string? reason = null)
    {
        if (lookUp != null && frame != lookUp)
        {
            Log.Warning($"[Network] The answer to order {command} is lost ({code}) and looked up. {reason}");
            (frame, codeOfLoss) = (lookUp, code);
            DoSend();
        }
        else if (ifLost == IfLost.TryQuietly)
        {
            Log.Warning($"[Network] Still no answer to {command} ({code}). {reason}");
            NetworkNotices.Postpone(DoSend);
        }
        else if (frame == lookUp)
        {
            // This repeats the question, not the order.
            Tell(code, reason);
            NetworkNotices.OfferRetry(code, DoSend);
        }
        else OnError(code, reason);
    }

    private void OnError(int code, string? reason = null, bool isAnswered = false)
    {
        // Every error in the log is reported to the server. A report that fails must not become the next one.
        if (isErrorReport) return;

        Tell(code, reason);
        failed?.Invoke();
        if (ifLost == IfLost.AskPlayer || (ifLost == IfLost.AskUntilAnswered && !isAnswered)) NetworkNotices.OfferRetry(code, DoSend);
    }

    private static void Tell(int code, string? reason)
    {
        if (reason != null) Log.Error(reason);
        NetworkNotices.ShowFailure(code);
        Log.Error($"[NETWORK] OnError  ErrorCode: {code}");
    }
}
