namespace KeepTheLamp;

// Shows the server's errors.
public sealed partial class Tools
{
    /// <summary>Shows the player the text for an error code of the server.</summary>
    public void ShowErrorCode(int code)
    {
        if (ErrorCodeConfig.Instance.GetErrorCodeInfoById(code) is { } row) TipsMgr.Instance.OpenTips(row.errStr);
    }
}
