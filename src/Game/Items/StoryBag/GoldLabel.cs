namespace KeepTheLamp;

/// <summary>Keeps a text at the gold that the hero of the story mode has.</summary>
public sealed class GoldLabel : Component
{
    public Text num;

    private int shown = -1;

    protected override void OnLateFrame()
    {
        var gold = Current.Hero.coin;
        if (gold != shown) num.text = Invariant($"{shown = gold}");
    }
}
