using Pb;

namespace KeepTheLamp;

public sealed partial class ServerDataMgr
{
    /// <summary>Tells the server of an error in the log. A report that can't be delivered is dropped.</summary>
    public void OnErrorStackTraceRequest(string error) =>
        Ask(GameConst.ErrorStackTraceRequest, new ErrorStackTraceRequest { Error = error }, ErrorStackTraceResponse.Parser, showLoading: false);
}
