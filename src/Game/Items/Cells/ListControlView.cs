namespace KeepTheLamp;

/// <summary>A row of tabs, each with a list of its own, or all over one that the screen fills anew.</summary>
public sealed class ListControlView : BaseView
{
    public Button[] tagBtns = [];
    public SceneObject[] listView = [];

    /// <summary>Of a tab at rest, and of the chosen one.</summary>
    public Picture[] btnSprites = [];

    private int curIndex;

    public int Chosen => curIndex;

    /// <summary>The player has tapped a tab.</summary>
    public Action? Tapped { get; set; }

    public void ChangeTag(int index)
    {
        if (index == curIndex) return;

        curIndex = index;
        UpdateView();
    }

    public void UpdateView()
    {
        for (var i = 0; i < tagBtns.Length; i++)
        {
            var isChosen = i == curIndex;
            tagBtns[i].GetComponent<Image>()!.picture = btnSprites[isChosen ? 1 : 0];
            if (tagBtns[i].SceneObject.GetComponentBelow<Text>() is { } label) label.color = isChosen ? Palette.DarkText : Palette.Text;
            if (i < listView.Length) listView[i].SetActive(isChosen);
        }
    }

    protected override void OnCreate()
    {
        foreach (var (index, tab) in tagBtns.Index()) AddBtnEvent(tab, () => OnClickTab(index));
    }

    protected override void OnActive() => UpdateView();

    private void OnClickTab(int index)
    {
        ChangeTag(index);
        Tapped?.Invoke();
    }
}
