namespace KeepTheLamp;

/// <summary>The notice that says from which age the game may be played.</summary>
public sealed class AgeNoticeUI : AgreementUI
{
    protected override void OnStart() => SetLabel("AgeNotice");
}
