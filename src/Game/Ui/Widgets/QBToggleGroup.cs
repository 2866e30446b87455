namespace KeepTheLamp;

/// <summary>Tabs: the toggles below this object, each known by the name of its object.</summary>
public sealed class QBToggleGroup : Component
{
    public Toggle? defaultSelectToggle;

    /// <summary>Called when the player has chosen another tab, but not when code has.</summary>
    public Action<Toggle>? OnToggleChangeCallback { get; set; }

    private List<Toggle>? toggles;
    private string currentTab = "";
    private bool tellsOthers;

    public void AddOnToggleChangeListener(Action<Toggle> listener) => OnToggleChangeCallback += listener;

    public void ChangeTab(string name)
    {
        TryToInit();
        if (name == currentTab) return;

        tellsOthers = false;
        foreach (var toggle in toggles!) toggle.isOn = toggle.SceneObject.Name == name;
        tellsOthers = true;
        currentTab = name;
    }

    protected override void OnCreate() => TryToInit();

    private void TryToInit()
    {
        if (toggles != null) return;
        if (defaultSelectToggle != null)
        {
            defaultSelectToggle.isOn = true;
            currentTab = defaultSelectToggle.SceneObject.Name;
        }
        toggles = SceneObject.GetComponentsBelow<Toggle>();
        foreach (var toggle in toggles) toggle.Changed += OnReceiveToggleValueChange;
        tellsOthers = true;
    }

    private void OnReceiveToggleValueChange(bool isOn)
    {
        var chosen = isOn ? toggles!.Find(toggle => toggle.isOn) : null;
        if (chosen == null || chosen.SceneObject.Name == currentTab) return;
        currentTab = chosen.SceneObject.Name;
        if (tellsOthers) OnToggleChangeCallback?.Invoke(chosen);
    }
}
