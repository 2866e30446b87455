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
    /// <summary>The portrait of the person on the right; empty for nobody.</summary>
    public string role = "";
    /// <summary>
    /// When the talk begins. 1: at the start of the fight, 2: back home, 4: when the fight is won, 0: when the hero speaks to somebody.
    /// </summary>
    public short scene;
    public TalkItemInfo[] talk = [];
}

public sealed class TalkItemInfo
{
    /// <summary>1: the hero speaks, otherwise the person on the right.</summary>
    public short face;
    /// <summary>The line, as an id of <see cref="TalkAboutInfo"/>.</summary>
    public short talkId;
}

public sealed class TalkAboutInfo
{
    public int ID;
    public string content { get => Phrases.Say(field); set; } = "";
}
