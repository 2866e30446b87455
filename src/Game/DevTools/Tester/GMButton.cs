namespace KeepTheLamp;

/// <summary>The button that opens the testers' panel. Only testers see it.</summary>
public sealed class GMButton : Component
{
    public void OnClick() => UIMgr.Instance.Open<GMUI>();

    protected override void OnStart() => SceneObject.SetActive(Settings.Current.HasTesterCommands);
}
