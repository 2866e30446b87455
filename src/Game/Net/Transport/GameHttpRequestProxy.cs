using Google.Protobuf;
using Pb;

namespace KeepTheLamp;

/// <summary>
/// One question to the game server and its answer. Make a new one for each: set it up, send it once, and either the
/// answer arrives or the player is told why not.
/// </summary>
[NoScripts]
public sealed class GameHttpRequestProxy
{
    public const int ERROR_DECODE_DATA = -100;
    public const int ERROR_HTTP_RESPONSE = -101;

    private static int UID = 1;

    static GameHttpRequestProxy() => StartValues.Keep(typeof(GameHttpRequestProxy));

    private readonly int uid = UID++;

    private Action<IMessage>? mFinishCallback;
    private Action? mOnErrorCallback;
    private MessageParser mResponseParser;
    private byte[] frame;
    private bool mIsShowLoadingIcon;
    private bool mIsUseRetry;
    private bool isErrorReport;

    public void SetProperty(bool isShowLoadingIcon, bool isUseRetry)
    {
        mIsShowLoadingIcon = isShowLoadingIcon;
        mIsUseRetry = isUseRetry;
    }

    /// <param name="onError">Called after each attempt that fails.</param>
    public void SendRequest<T>(short commandId, IMessage request, MessageParser<T> parser, Action<T>? onFinish, Action? onError = null)
        where T : IMessage<T>
    {
        Log.Info($"==========_commandID==========={commandId}");
        Log.Info("==========_data===========" + MessageLog.Text(request));

        mFinishCallback = answer => onFinish?.Invoke((T)answer);
        mOnErrorCallback = onError;
        mResponseParser = parser;
        isErrorReport = commandId == GameConst.ErrorStackTraceRequest;
        frame = new GameRequestFrame(commandId, request.ToByteArray(), uid).ToBytes();
        DoSend();
    }

    /// <summary>Whoever asked is gone: an answer still on its way reaches nobody.</summary>
    public void Dispose()
    {
        mFinishCallback = null;
        mOnErrorCallback = null;
        mIsUseRetry = false;
    }

    private void DoSend()
    {
        Web.Post(GlobalConfig.GAME_SERVER_URL, frame, OnComplete);
        if (mIsShowLoadingIcon) Tools.Instance.ShowLoading(true);
    }

    private void OnComplete(byte[]? body)
    {
        if (mIsShowLoadingIcon) Tools.Instance.ShowLoading(false);

        if (body == null) OnError(ERROR_HTTP_RESPONSE, "[Network] response in error no data");
        else if (body.Length == 0) OnError(ERROR_DECODE_DATA);
        else if (Decode(body) is { } answer) Finish(answer);
    }

    private void Finish(IMessage answer)
    {
        Log.Info("=======OnReceivePostResult===data======" + MessageLog.Text(answer));
        mFinishCallback?.Invoke(answer);
        mFinishCallback = null;
    }

    private IMessage? Decode(byte[] body)
    {
        try
        {
            var response = GameResponseFrame.Parse(body);
            if (response.ErrorCode == 0) return mResponseParser.ReadKnown(response.Message);

            OnError(response.ErrorCode);
        }
        catch (Exception fault) when (fault is FormatException or InvalidProtocolBufferException)
        {
            OnError(ERROR_DECODE_DATA, "[Network] Decode error:\n" + fault.Message);
        }
        return null;
    }

    private void OnError(int code, string? reason = null)
    {
        // Every error in the log is reported to the server. A report that fails must not become the next one.
        if (isErrorReport) return;

        if (reason != null) Log.Error(reason);
        NetworkNotices.ShowFailure(code);
        Log.Error($"[NETWORK] OnError  ErrorCode: {code}");
        mOnErrorCallback?.Invoke();
        if (mIsUseRetry) NetworkNotices.OfferRetry(code, DoSend);
    }
}
