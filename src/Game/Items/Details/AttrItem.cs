namespace KeepTheLamp;

/// <summary>Shows by how much a value would change with another weapon or garment.</summary>
public sealed class AttrItem : Component
{
    private static readonly Color rises = Color.Parse("#cce75a");
    private static readonly Color falls = Color.Parse("#ff4d00");

    public Text title;
    public SceneObject upIcon;
    public Text upValue;
    public SceneObject downIcon;
    public Text downValue;

    /// <summary>Shows a change; 0 hides the line.</summary>
    public void SetValue(string name, int change)
    {
        SceneObject.SetActive(change != 0);
        (title.text, title.color) = (name, change > 0 ? rises : falls);
        upValue.text = downValue.text = Invariant($"{Math.Abs(change)}");
        upIcon.SetActive(change > 0);
        downIcon.SetActive(change < 0);
    }

    public void ResetView()
    {
        upIcon.SetActive(false);
        downIcon.SetActive(false);
    }
}
