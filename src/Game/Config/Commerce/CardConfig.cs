namespace KeepTheLamp;

/// <summary>The passes, such as the monthly one, which give something every day. Pass n is row n.</summary>
public sealed class CardConfig : TableReader<CardConfig>
{
    public CardInfo[] card = [];

    public void Initialize(string json) => Read("Card", json);

    public CardInfo GetCardInfoById(int id) => card[id - 1];
}

public sealed class CardInfo
{
    public const int ForGood = -1;

    public string name { get => Phrases.Say(field); set; } = "";
    [Unread] public int type;

    /// <summary>Diamonds a day.</summary>
    public int diamond;

    /// <summary>Diamonds at once.</summary>
    public int F_diamond;

    /// <summary>How many days it lasts, or <see cref="ForGood"/>.</summary>
    public int time;
    [Unread] public int price;
    public string dec { get => Phrases.Say(field); set; } = "";
}
