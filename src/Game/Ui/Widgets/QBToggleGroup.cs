namespace KeepTheLamp;

/// <summary>Tabs: the toggles below this object, each known by the name of its object.</summary>
public sealed class QBToggleGroup : Component
{
    public Toggle? defaultSelectToggle;

    /// <summary>Called when the player has chosen another tab, but not when code has.</summary>
    public Action<Toggle>? OnToggleChangeCallback { get; set; }

    private List<Toggle>? mAllSubToggleArray;
    private string mCurrentTab = "";
    private bool mIsSendEvent;

    public void AddOnToggleChangeListener(Action<Toggle> listener) => OnToggleChangeCallback += listener;

    public void ChangeTab(string name)
    {
        TryToInit();
        if (name == mCurrentTab) return;

        mIsSendEvent = false;
        foreach (var toggle in mAllSubToggleArray!) toggle.isOn = toggle.SceneObject.Name == name;
        mIsSendEvent = true;
        mCurrentTab = name;
    }

    protected override void OnCreate() => TryToInit();

    private void TryToInit()
    {
        if (mAllSubToggleArray != null) return;
        if (defaultSelectToggle != null)
        {
            defaultSelectToggle.isOn = true;
            mCurrentTab = defaultSelectToggle.SceneObject.Name;
        }
        mAllSubToggleArray = SceneObject.GetComponentsBelow<Toggle>();
        foreach (var toggle in mAllSubToggleArray) toggle.Changed += OnReceiveToggleValueChange;
        mIsSendEvent = true;
    }

    private void OnReceiveToggleValueChange(bool isOn)
    {
        var chosen = isOn ? mAllSubToggleArray!.Find(toggle => toggle.isOn) : null;
        if (chosen == null || chosen.SceneObject.Name == mCurrentTab) return;
        mCurrentTab = chosen.SceneObject.Name;
        if (mIsSendEvent) OnToggleChangeCallback?.Invoke(chosen);
    }
}
