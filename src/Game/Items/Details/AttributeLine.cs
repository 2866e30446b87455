namespace KeepTheLamp;

/// <summary>One value of an item: its name, the number, and perhaps a bar and what an upgrade would make of it.</summary>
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

    /// <summary>Behind <see cref="fill"/>, so that only what the upgrade adds is seen.</summary>
    public Image gain;

    /// <param name="shares">How good the value is and would be, from 0 to 1. None shows no bar.</param>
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
