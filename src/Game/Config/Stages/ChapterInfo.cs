namespace KeepTheLamp;

public sealed class ChapterInfo
{
    public int ID;
    public string name { get => Phrases.Say(field); set; } = "";
    /// <summary>The fight power that is advised.</summary>
    public int CE;
    public string introduce { get => Phrases.Say(field); set; } = "";
    /// <summary>Items that the chapter is worth playing for.</summary>
    public int[] prize = [];
    [Unread] public string roadPrefab = "";
    public string chapterPrefab = "";

    /// <summary>Its number and its name.</summary>
    public string Title => string.Format(QuillBoxFacade.I18N.GetText("ChapterSelectUI_Chapter"), ID) + name;
}

/// <summary>One way to win, in words.</summary>
public sealed class PassInfo
{
    public int ID;
    public string name { get => Phrases.Say(field); set; } = "";
    public string pass_note { get => Phrases.Say(field); set; } = "";
}
