namespace KeepTheLamp;

/// <summary>Questions of the story mode's screens, and something to read while a scene loads.</summary>
public sealed class TipsConfig : TableReader<TipsConfig>
{
    public TipsInfo[] tips = [];
    public LoadingInfo[] loading = [];

    public void Initialize(string json) => Read("Tips", json);

    public TipsInfo? GetTipsInfoByIndex(int index) => tips.At(index, "=====e=====");

    public TipsInfo? GetTipsInfoById(int id) => GetTipsInfoByIndex(id - 1);

    /// <summary>One of the tips of the story mode, or none.</summary>
    public string GetLoadingTips() => GeneralUtils.GetRandomElementInArray(LoadingTipsOf("")) ?? "";

    /// <param name="picture">Of the survival game's loading pictures; without a name, the tips of the story mode.</param>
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
    /// <summary>The tip is about the survival game, which shows it below this picture.</summary>
    public string picture = "";
}
