namespace KeepTheLamp;

/// <summary>Asks before diamonds are spent, and shows how many the player has.</summary>
public sealed class DiamondConfirmDialog : CommonMsgDialog
{
    public Text ownedTF;

    protected override void OnActive() => ownedTF.text = $"{Current.Account.diamond}";
}
