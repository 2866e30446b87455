namespace KeepTheLamp;

public sealed partial class Tools
{
    /// <summary>Why the server said no, in words.</summary>
    public void ShowErrorCode(int code)
    {
        if (ErrorCodeConfig.Instance.GetErrorCodeInfoById(code) is { } row) TipsMgr.Instance.OpenTips(row.errStr);
    }
}
