namespace KeepTheLamp;

/// <summary>The red dot with the number of unopened reward boxes.</summary>
public sealed class TreasureBoxRedDot : Component
{
    public SceneObject redDotRoot;
    public Text numTF;

    private int shown = -1;

    protected override void OnFrame()
    {
        var boxes = Current.Account.boxNum;
        if (boxes == shown) return;

        shown = boxes;
        redDotRoot.SetActive(boxes > 0);
        numTF.text = $"{boxes}";
    }
}
