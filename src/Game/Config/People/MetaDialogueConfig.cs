namespace KeepTheLamp;

/// <summary>The talks of the survival game.</summary>
public sealed class MetaDialogueConfig : MetaTable<MetaDialogueConfig>
{
    private Dictionary<string, MetaDialogue> dialogues = [];

    public MetaDialogue[] dialogueList = [];

    public void Initialize(string json)
    {
        Read("DialogueConfig", json);
        dialogues = dialogueList.ToDictionary(dialogue => dialogue.ID);
    }

    public MetaDialogue? GetMetaDialogueByID(string metaID)
    {
        if (dialogues.TryGetValue(metaID, out var dialogue)) return dialogue;

        Log.Error("Can't find dialouge meta by id: " + metaID);
        return null;
    }
}

public sealed class MetaDialogue
{
    public string ID = "";

    /// <summary>The lines in the order in which they are shown.</summary>
    public MetaDialogueQueueList[] queueList = [];

    /// <summary>What opens after the last line, such as "popMissionTrade"; usually empty.</summary>
    public string finishAction = "";

    public string finishActionArg = "";

    /// <summary>Portrait of the speaker on the right.</summary>
    public string rightAvatarIcon = "";

    /// <summary>The last city in which the talk begins by itself; 0 for all.</summary>
    public short dialoguelimit;

    public bool IsToldHere => dialoguelimit == 0 || RoundMgr.Instance.CurRoundInfo.roundId <= dialoguelimit;
}

public sealed class MetaDialogueQueueList
{
    /// <summary>"l" for the speaker on the left, anything else for the one on the right.</summary>
    public string side = "";

    /// <summary>Text key.</summary>
    public string msg = "";
}
