namespace KeepTheLamp;

/// <summary>An entry of the radio log: a talk, or a found mission item.</summary>
public sealed class TalkHistoryVo : IJsonSerializable
{
    public const int TYPE_DIALOGUE = 1;
    public const int TYPE_MISSION_ITEM = 2;

    public int type = TYPE_DIALOGUE;

    /// <summary>The time on the game clock.</summary>
    public int time;

    public string metaID = "";

    /// <summary>False for a talk that counts as held in a city in which it is no longer told.</summary>
    public bool IsInLog => type == TYPE_MISSION_ITEM || MetaDialogueConfig.instance.GetMetaDialogueByID(metaID) is { IsToldHere: true };

    public bool IsValid => metaID.Length > 0;

    public void Fields(JsonFields json)
    {
        json.Field("a", ref type, missing: TYPE_DIALOGUE);
        json.Field("b", ref time);
        json.Field("c", ref metaID);
    }
}
