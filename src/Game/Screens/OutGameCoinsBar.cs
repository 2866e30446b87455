namespace KeepTheLamp;

/// <summary>The coins and diamonds of the account, on a dialog in which they can be spent.</summary>
public sealed class OutGameCoinsBar : AccountView
{
    public Text? coinsNumTF;
    public Text? diamdonNumTF;

    public override void Refresh()
    {
        if (coinsNumTF != null) coinsNumTF.text = $"{Current.Account.coins}";
        if (diamdonNumTF != null) diamdonNumTF.text = $"{Current.Account.diamond}";
    }
}
