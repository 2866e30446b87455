namespace KeepTheLamp;

/// <summary>Which values are shown: those of the table, or those of the piece in the player's bag.</summary>
public enum AttributeOpenType { Default = 1, Bag = 2 }

/// <summary>The values of an item line by line, and its description below them.</summary>
public sealed partial class AttributeList : Component
{
    /// <summary>
    /// The upgrade whose values the second column shows. <see cref="StarUpResult"/> is for a star that the piece has just got.
    /// </summary>
    public enum UpGrageType { Intensify, StarUp, StarUpResult, Reform, ReformSuccess }

    public AttributeLine[] attrText = [];
    public Text? descText;
    public bool showPower = true;
    public UpGrageType upGrageType = UpGrageType.StarUp;

    private string shownId = "";
    private int textIndex;

    private static string Number(float value) => Invariant($"{value:0.##}");

    private static string Percent(float share) => Number(share * 100) + "%";

    /// <param name="id">The id of the thing. It is only named if an error is logged.</param>
    private void ResetText(string id)
    {
        (shownId, textIndex) = (id, 0);
        foreach (var line in attrText) line.SceneObject.SetActive(false);
        SetDesc("");
    }

    /// <summary>Adds a line for a value, unless it is 0.</summary>
    /// <param name="share">Gives the filled part of the bar for a value.</param>
    private void Add(string title, float value, float? upgraded = null, Func<float, string>? write = null, Func<float, float>? share = null)
    {
        write ??= Number;
        (float, float)? shares = share == null ? null : (share(value), share(upgraded ?? 0));
        if (value != 0) SetText(title, write(value), upgraded is { } next ? write(next) : "", shares);
    }

    private void SetText(string title, string value, string upValue, (float, float)? shares = null)
    {
        if (textIndex < attrText.Length) attrText[textIndex++].Show(QuillBoxFacade.I18N.GetText(title), value, upValue, shares);
        else Log.Error(Invariant($"Attribute Number Out Of Index,Id:{shownId}   Index:{textIndex}"));
    }

    private void SetDesc(string description)
    {
        if (descText == null) return;

        descText.text = description;
        descText.SceneObject.SetActive(description != "");
    }
}
