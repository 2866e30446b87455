namespace KeepTheLamp;

/// <summary>What is said in the story mode.</summary>
public sealed class TalkConfig : TableReader<TalkConfig>
{
    public TalkInfo[] talk = [];
    public TalkAboutInfo[] talkabout = [];

    public void Initialize(string json) => Read("Talk", json);

    public TalkInfo GetTalkInfoById(int id) => talk[id - 1];

    public TalkAboutInfo GetTalkAboutInfoById(int id) => talkabout[id - 1];
}

public sealed class TalkInfo
{
    public short ID;
    /// <summary>The portrait of the one on the right; nobody where it is empty.</summary>
    public string role = "";
    /// <summary>1: when the fight starts, 2: back home, 4: when it is won, 0: when spoken to.</summary>
    public short scene;
    public TalkItemInfo[] talk = [];
}

public sealed class TalkItemInfo
{
    /// <summary>1: the hero speaks, otherwise the one on the right.</summary>
    public short face;
    /// <summary>The line, as an id of <see cref="TalkAboutInfo"/>.</summary>
    public short talkId;
}

public sealed class TalkAboutInfo
{
    public int ID;
    public string content { get => Phrases.Say(field); set; } = "";
}
