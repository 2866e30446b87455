namespace KeepTheLamp;

/// <summary>The bar with the player's money on a screen where it can be spent.</summary>
public sealed class OutGameCoinsBar : AccountView
{
    public Text? coinsNumTF;
    public Text? diamdonNumTF;
    public Text? goldNumTF;

    public override void Refresh()
    {
        if (coinsNumTF != null) coinsNumTF.text = $"{Current.Account.coins}";
        if (diamdonNumTF != null) diamdonNumTF.text = $"{Current.Account.diamond}";
        if (goldNumTF != null) goldNumTF.text = $"{Current.Hero.coin}";
    }
}
