namespace KeepTheLamp;

/// <summary>Tells which version of the game this is.</summary>
public sealed class VersionTF : Component
{
    protected override void OnStart() =>
        GetComponent<Text>()!.text = $"{App.Version}({GlobalConfig.CHANNEL_NAME}) {QuillBoxFacade.I18N.GetText("Config_Version")}";
}
