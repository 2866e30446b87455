namespace KeepTheLamp;

/// <summary>The steps that show a new player around the story mode.</summary>
public sealed class GuideConfig : TableReader<GuideConfig>
{
    public GuideInfo[] guide = [];

    public void Initialize(string json) => Read("Guide", json);

    public GuideInfo? GetGuideInfoById(int id) => Array.Find(guide, row => row.id == id);
}

public sealed class GuideInfo
{
    public short id;
    /// <summary>The step after this one; 0 ends the guide.</summary>
    public short next;
    /// <summary>1: over after <see cref="time"/>, 2: over when clicked, 3: over when told so, 4: a comic.</summary>
    public short type;
    /// <summary>1: everything but the target goes dark.</summary>
    public short forceMask;
    public short time;
    /// <summary>The layout of the pointer, or the picture of the comic.</summary>
    public string pinter = "";
    /// <summary>Waits until so many places have been reached; 0 doesn't wait.</summary>
    public short chapter;
    /// <summary>1: a step that only passes on to the next.</summary>
    public short dialogType;
    public string content { get => Phrases.Say(field); set; } = "";
    /// <summary>When this step's target appears, the step with this id is over.</summary>
    public short forceEnd;
    /// <summary>1: the server isn't told that this step is over.</summary>
    public int noSave;
}
