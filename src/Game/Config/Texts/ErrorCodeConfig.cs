namespace KeepTheLamp;

/// <summary>The texts for the server's error codes. Some codes have none.</summary>
public sealed class ErrorCodeConfig : TableReader<ErrorCodeConfig>
{
    public ErrorCodeInfo[] ErrorCode = [];

    public void Initialize(string json) => Read("Errorcode", json);

    public bool Has(int id) => id > 0 && id <= ErrorCode.Length;

    public ErrorCodeInfo? GetErrorCodeInfoById(int id) => ErrorCode.At(id - 1, "=======GetErrorCodeInfoById======");
}

public sealed class ErrorCodeInfo
{
    public int ID;
    public string errStr { get => Phrases.Say(field); set; } = "";
}
