namespace KeepTheLamp;

/// <summary>The saved power or ammunition of a suit.</summary>
public sealed class IronPowerVo : IJsonSerializable
{
    public int CurPower;

    /// <summary>When it was last refilled, in seconds since 1970; 0 for never.</summary>
    public long LastTimeSupply;

    public void SubPower(int num) => Set(Math.Max(CurPower - num, 0));

    public void AddPower(int num, int maxNum) => Set(Math.Min(CurPower + num, maxNum));

    public void Fields(JsonFields json)
    {
        json.Field("a", ref CurPower);
        json.Field("b", ref LastTimeSupply);
    }

    private void Set(int power)
    {
        CurPower = power;
        DelegateMgr.Instance.onIronManPowerRefresh.Send();
    }
}
