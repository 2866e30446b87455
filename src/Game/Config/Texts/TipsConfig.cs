namespace KeepTheLamp;

/// <summary>The questions that the story mode's screens ask, and the tips on the loading screens.</summary>
public sealed class TipsConfig : TableReader<TipsConfig>
{
    public TipsInfo[] tips = [];
    public LoadingInfo[] loading = [];

    public void Initialize(string json) => Read("Tips", json);

    public TipsInfo? GetTipsInfoByIndex(int index) => tips.At(index, "=====e=====");

    public TipsInfo? GetTipsInfoById(int id) => GetTipsInfoByIndex(id - 1);

    /// <summary>A random tip of the story mode; empty if there is none.</summary>
    public string GetLoadingTips() => GeneralUtils.GetRandomElementInArray(LoadingTipsOf("")) ?? "";

    /// <param name="picture">A loading picture of the survival game; empty for the tips of the story mode.</param>
    public string[] LoadingTipsOf(string picture) => [.. loading.Where(row => row.picture == picture).Select(row => row.tips)];
}

public sealed class TipsInfo
{
    public int ID;
    public string tips { get => Phrases.Say(field); set; } = "";
    [Unread] public int way;
}

public sealed class LoadingInfo
{
    public int ID;
    public string tips { get => Phrases.Say(field); set; } = "";
    /// <summary>The loading picture of the survival game under which the tip is shown; empty for a tip of the story mode.</summary>
    public string picture = "";
}
