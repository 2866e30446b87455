namespace KeepTheLamp;

/// <summary>The steps of the guide that teaches a new player the story mode.</summary>
public sealed class GuideConfig : TableReader<GuideConfig>
{
    public GuideInfo[] guide = [];

    public void Initialize(string json) => Read("Guide", json);

    public GuideInfo? GetGuideInfoById(int id) => Array.Find(guide, row => row.id == id);
}

/// <summary>What ends a step: its time, a click on its target, another step, or closing its picture.</summary>
public enum GuideType { AutoFinish, Click, None, Comic }

public sealed class GuideInfo
{
    public short id;
    /// <summary>The step after this one; 0 ends the guide.</summary>
    public short next;
    /// <summary>A <see cref="GuideType"/>, counted from 1.</summary>
    public short type;
    /// <summary>1: everything but the target goes dark.</summary>
    public short forceMask;
    public short time;
    /// <summary>The layout of the pointer, or the picture of the comic.</summary>
    public string pinter = "";
    /// <summary>The step waits until the player has reached so many places; 0 doesn't wait.</summary>
    public short chapter;
    /// <summary>1: the guide says <see cref="content"/>.</summary>
    public short dialogType;
    public string content { get => Phrases.Say(field); set; } = "";
    /// <summary>When this step's target appears, the step with this id is over.</summary>
    public short forceEnd;
    /// <summary>1: the server isn't told that this step is over.</summary>
    public int noSave;
    /// <summary>
    /// The step that takes this one's place when the player is at home without having done it: he left, or closed the game.
    /// </summary>
    public short atHome;
    /// <summary>
    /// The step that takes this one's place at home when its lesson can't be done, comes too late, or was left again and again.
    /// </summary>
    public short otherwise;
    /// <summary>The place from which on the step is no longer needed; 0 for none.</summary>
    public short until;

    public GuideType Kind => (GuideType)(type - 1);

    /// <summary>Whether the step is over as soon as its target appears.</summary>
    public bool PassesAtOnce => pinter == "2";
}
