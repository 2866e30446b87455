namespace KeepTheLamp;

/// <summary>Opens the testers' panel. Nobody else sees it.</summary>
public sealed class GMButton : Component
{
    public void OnClick() => UIMgr.Instance.Open<GMUI>();

    protected override void OnStart() => SceneObject.SetActive(Settings.Current.HasTesterCommands);
}
