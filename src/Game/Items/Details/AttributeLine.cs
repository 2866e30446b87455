namespace KeepTheLamp;

/// <summary>One value of an item: its name, the number, and either a bar or what an upgrade would make of it.</summary>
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

    /// <param name="share">How good the value is, from 0 to 1. None shows no bar.</param>
    public void Show(string name, string now, string upgraded, float? share)
    {
        SceneObject.SetActive(true);
        (title.text, value.text, up.text) = (name, now, upgraded);
        up.color = upgraded == now ? Palette.Text : Palette.Better;
        arrow.SceneObject.SetActive(upgraded != "");
        arrow.Alpha = upgraded == now ? FaintArrow : 1;
        bar.SetActive(share != null);
        fill.fillAmount = Math.Max(ShortestBar, share ?? 0);
    }
}
