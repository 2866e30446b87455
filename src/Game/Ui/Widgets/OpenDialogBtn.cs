namespace KeepTheLamp;

/// <summary>A button that does nothing but open a dialog.</summary>
public sealed class OpenDialogBtn : Component
{
    public string dialog = "";

    protected override void OnCreate() =>
        ButtonEvents.Bind(GetComponent<Button>()!, () => QBDialogManger.Instance.PopDialog(dialog), SoundManger.FX.NONE);
}
