namespace KeepTheLamp;

public sealed class ChapterInfo
{
    public int ID;
    public string name { get => Phrases.Say(field); set; } = "";
    /// <summary>The fight power that is advised.</summary>
    public int CE;
    public string introduce { get => Phrases.Say(field); set; } = "";
    /// <summary>The items that the chapter shows as its prizes.</summary>
    public int[] prize = [];
    [Unread] public string roadPrefab = "";
    public string chapterPrefab = "";

    /// <summary>Its number and its name.</summary>
    public string Title => string.Format(QuillBoxFacade.I18N.GetText("ChapterSelectUI_Chapter"), ID) + name;
}

/// <summary>The text of one way to win a place.</summary>
public sealed class PassInfo
{
    public int ID;
    public string name { get => Phrases.Say(field); set; } = "";
    public string pass_note { get => Phrases.Say(field); set; } = "";
}
