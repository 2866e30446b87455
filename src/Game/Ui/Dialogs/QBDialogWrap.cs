namespace KeepTheLamp;

/// <summary>The dark area behind a dialog, which stops fingers from touching anything else.</summary>
public sealed class QBDialogWrap : Component
{
    public CanvasGroup group;

    public QBDialogBasic target { get; private set; }

    public void SetTarget(QBDialogBasic dialog)
    {
        target = dialog;
        dialog.dialogWrap = this;
        if (dialog.isTransparencyCover) GetComponent<Fill>()!.color = Color.Clear;
    }
}
