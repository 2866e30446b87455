namespace KeepTheLamp;

/// <summary>Shows the version of the game.</summary>
public sealed class VersionTF : Component
{
    protected override void OnStart() =>
        GetComponent<Text>()!.text = $"{App.Version}({GlobalConfig.CHANNEL_NAME}) {QuillBoxFacade.I18N.GetText("Config_Version")}";
}
