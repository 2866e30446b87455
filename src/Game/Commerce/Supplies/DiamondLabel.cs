namespace KeepTheLamp;

/// <summary>Keeps a text at the diamonds of the account, also when an answer of the server sets them without telling anybody.</summary>
public sealed class DiamondLabel : Component
{
    public Text num;

    private int shown = -1;

    protected override void OnLateFrame()
    {
        if (shown != Current.Account.diamond) num.text = $"{shown = Current.Account.diamond}";
    }
}
