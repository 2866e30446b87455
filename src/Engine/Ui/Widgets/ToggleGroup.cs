namespace KeepTheLamp.Engine;

/// <summary>Toggles of which one is on at a time.</summary>
public sealed class ToggleGroup : Component
{
    /// <summary>Whether the player may switch the last one off.</summary>
    public bool mayAllBeOff;

    private readonly List<Toggle> toggles = [];

    /// <summary>The toggle that is on, if any.</summary>
    public Toggle? Chosen => toggles.Find(static toggle => toggle != null && toggle.isOn);

    internal void Add(Toggle toggle)
    {
        toggles.RemoveAll(static toggle => toggle == null);
        toggles.Add(toggle);
        if (toggle.isOn) SwitchOthersOff(toggle, isSilent: true);
    }

    internal void Remove(Toggle toggle) => toggles.Remove(toggle);

    internal void SwitchOthersOff(Toggle chosen, bool isSilent)
    {
        foreach (var toggle in toggles.FindAll(toggle => toggle != null && toggle.isOn && toggle != chosen))
        {
            if (isSilent) toggle.SetSilently(false);
            else toggle.isOn = false;
        }
    }
}
