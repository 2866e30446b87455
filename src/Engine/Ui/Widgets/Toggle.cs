namespace KeepTheLamp.Engine;

/// <summary>A switch, such as a check box or a tab. Of a <see cref="ToggleGroup"/>, one is on at a time.</summary>
public sealed class Toggle : Selectable, IPointerClick
{
    /// <summary>Visible while the toggle is on.</summary>
    public Graphic? check;

    /// <summary>The picture of the target while the toggle is on.</summary>
    public Picture? onPicture;

    /// <summary>The colour of the label while the toggle is on.</summary>
    public Color? onLabel;

    private ToggleGroup? ownGroup;
    private bool isOnNow;

    /// <summary>Whether the toggle is on. Changes by the player and by code are both sent to <see cref="Changed"/>.</summary>
    [Field]
    public bool isOn
    {
        get => isOnNow;
        set => Set(value, isSilent: false);
    }

    [Field]
    public ToggleGroup? group
    {
        get => ownGroup;
        set
        {
            if (ownGroup != null) ownGroup.Remove(this);
            ownGroup = value;
            if (ownGroup != null) ownGroup.Add(this);
        }
    }

    public Action<bool>? Changed { get; set; }

    protected override Picture? NormalPicture => isOnNow ? onPicture : null;

    protected override Color? NormalLabel => isOnNow ? onLabel : null;

    public void SetSilently(bool isOn) => Set(isOn, isSilent: true);

    public void OnPointerClick(PointerEvent pointer)
    {
        // One of a group stays on until the player chooses another.
        if (!IsUsable || (isOnNow && ownGroup is { mayAllBeOff: false })) return;
        Pointers.ClickFrame = Time.FrameCount;
        isOn = !isOn;
    }

    protected override void OnActive()
    {
        base.OnActive();
        ShowCheck();
    }

    private void Set(bool value, bool isSilent)
    {
        if (isOnNow == value) return;
        isOnNow = value;
        // The others are switched off first, so that this is the only one that is on when the change is sent.
        if (value && ownGroup != null) ownGroup.SwitchOthersOff(this, isSilent);
        if (!SceneObject.IsLive) return;
        ShowCheck();
        ShowState();
        if (!isSilent) Changed?.Invoke(value);
    }

    private void ShowCheck()
    {
        if (check != null) check.enabled = isOnNow;
    }
}
