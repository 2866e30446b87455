namespace KeepTheLamp;

// There are no such dialogs, but hot-fix scripts may use their names.
public static partial class DialogConfig
{
    public const string InteriorEvaluateDialog = nameof(InteriorEvaluateDialog);
    public const string WarningUserDialog = nameof(WarningUserDialog);
    public const string GameCenterErrorDialog = nameof(GameCenterErrorDialog);
}
