namespace KeepTheLamp;

/// <summary>Asks before diamonds are spent. Its template shows how many the player has.</summary>
public sealed class DiamondConfirmDialog : CommonMsgDialog;
