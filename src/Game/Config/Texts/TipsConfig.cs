namespace KeepTheLamp;

/// <summary>Questions of the stage screens, and something to read while a scene loads.</summary>
public sealed class TipsConfig : TableReader<TipsConfig>
{
    public TipsInfo[] tips = [];
    public LoadingInfo[] loading = [];

    public void Initialize(string json) => Read("Tips", json);

    public TipsInfo? GetTipsInfoByIndex(int index) => tips.At(index, "=====e=====");

    public TipsInfo? GetTipsInfoById(int id) => GetTipsInfoByIndex(id - 1);

    public string GetLoadingTips() => loading.Length == 0 ? "" : loading[Dice.Range(0, loading.Length)].tips;
}

public sealed class TipsInfo
{
    public int ID;
    public string tips { get => Phrases.Say(field); set; } = "";
    public int way;
}

public sealed class LoadingInfo
{
    public int ID;
    public string tips { get => Phrases.Say(field); set; } = "";
}
