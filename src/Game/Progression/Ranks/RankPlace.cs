namespace KeepTheLamp;

/// <summary>The place on a line of a list: a number, and a medal behind it for the first three.</summary>
public sealed class RankPlace : Component
{
    public Picture[] RankSprite = [];
    public Image rankIcon;
    public Text rankTxt;

    public void Show(int place)
    {
        rankIcon.picture = RankSprite.ElementAtOrDefault(place - 1);
        (rankTxt.text, rankTxt.color) = ($"{place}", rankIcon.picture != null ? Palette.DarkText : Palette.Text);
    }
}
