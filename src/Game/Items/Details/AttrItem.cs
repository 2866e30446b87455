namespace KeepTheLamp;

/// <summary>By how much a value would rise or fall with another piece of gear.</summary>
public sealed class AttrItem : Component
{
    private static readonly Color rises = Color.Parse("#cce75a");
    private static readonly Color falls = Color.Parse("#ff4d00");

    public Text title;
    public SceneObject upIcon;
    public Text upValue;
    public SceneObject downIcon;
    public Text downValue;

    /// <summary>No change hides it.</summary>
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
