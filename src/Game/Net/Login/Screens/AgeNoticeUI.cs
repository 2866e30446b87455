namespace KeepTheLamp;

/// <summary>Says for whom the game is.</summary>
public sealed class AgeNoticeUI : AgreementUI
{
    protected override void OnStart() => SetLabel("AgeNotice");
}
