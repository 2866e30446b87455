namespace KeepTheLamp;

/// <summary>A button with two pictures, such as "sound on" and "sound off".</summary>
public sealed class QBToggleBtn : Component
{
    public enum TYPE { ON = 0, OFF = 1 }

    public Picture onImg;
    public Picture offImg;

    /// <summary>Whether a click changes the picture. Else the game does.</summary>
    public bool isAutoToggle;
    public TYPE defaultShowType;

    private TYPE shownType;

    public TYPE toggleType
    {
        get => shownType;
        set
        {
            shownType = value;
            if (GetComponent<Image>() is { } image) image.picture = value == TYPE.ON ? onImg : offImg;
        }
    }

    protected override void OnCreate()
    {
        var button = GetComponent<Button>()!;
        button.showsState = false;
        if (isAutoToggle) button.Clicked += OnClickBtn;
        toggleType = defaultShowType;
    }

    private void OnClickBtn() => toggleType = toggleType == TYPE.ON ? TYPE.OFF : TYPE.ON;
}
