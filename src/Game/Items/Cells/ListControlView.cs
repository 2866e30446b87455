namespace KeepTheLamp;

/// <summary>A row of tabs. Each has a list of its own, or all share one that the screen fills for the chosen tab.</summary>
public sealed class ListControlView : BaseView
{
    public Button[] tagBtns = [];
    public SceneObject[] listView = [];

    /// <summary>The pictures of a tab and of the chosen tab.</summary>
    public Picture[] btnSprites = [];

    private int curIndex;

    public int Chosen => curIndex;

    /// <summary>Called when the player has tapped a tab.</summary>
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
