namespace KeepTheLamp;

// Only hot-fix scripts use these names. The first three have no dialog.
public static partial class DialogConfig
{
    public const string InteriorEvaluateDialog = nameof(InteriorEvaluateDialog);
    public const string WarningUserDialog = nameof(WarningUserDialog);
    public const string GameCenterErrorDialog = nameof(GameCenterErrorDialog);
    public const string ADLoadingDialog = nameof(ADLoadingDialog);
    public const string BagItemInfoDialog = nameof(BagItemInfoDialog);
    public const string ChoiceSkillDialog = nameof(ChoiceSkillDialog);
    public const string GameCenterLoginDialog = nameof(GameCenterLoginDialog);
    public const string OtherGameDialog = nameof(OtherGameDialog);
    public const string ShopDialog = nameof(ShopDialog);
    public const string TreasureBoxInfoDialog = nameof(TreasureBoxInfoDialog);
}
