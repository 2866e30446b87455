namespace KeepTheLamp;

/// <summary>A line with one value of an item: its name, the number, and if wanted a bar and the number after an upgrade.</summary>
public sealed class AttributeLine : Component
{
    private const float ShortestBar = 0.08f;
    private const float FaintArrow = 0.25f;

    public Text title;
    public Text value;
    public Text up;
    public Image arrow;
    public SceneObject bar;
    public Image fill;

    /// <summary>The bar after the upgrade. It lies behind <see cref="fill"/>, so that only the additional part is visible.</summary>
    public Image gain;

    /// <param name="shares">How far the bar is filled now and after the upgrade, from 0 to 1; null for no bar.</param>
    public void Show(string name, string now, string upgraded, (float Now, float Upgraded)? shares)
    {
        SceneObject.SetActive(true);
        (title.text, value.text, up.text) = (name, now, upgraded);
        up.color = upgraded == now ? Palette.Text : Palette.Better;
        arrow.SceneObject.SetActive(upgraded != "");
        arrow.Alpha = upgraded == now ? FaintArrow : 1;
        bar.SetActive(shares != null);
        fill.fillAmount = Math.Max(ShortestBar, shares?.Now ?? 0);
        gain.fillAmount = shares?.Upgraded ?? 0;
    }
}
