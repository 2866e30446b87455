/*
 * Opens the settings dialog on a click, through the shared dialog manager.
 */
namespace KeepTheLamp;

public sealed class InGameSettingBtn : Component
{
    public void OnClickSetttingBtn() => QBDialogManger.Instance.Open<SettingDialog>();
}
