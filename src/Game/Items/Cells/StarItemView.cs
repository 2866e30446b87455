namespace KeepTheLamp;

/// <summary>The cell of chips that can be used for the next star. Those of another quality are grey.</summary>
public sealed class StarItemView : Component
{
    public Image icon;
    public Text num;
    public Image qualityImg;
    public Button subBtn;
    public SceneObject mask;

    private Action<int>? touchAction;
    private Action<int>? takenBack;

    public int Id { get; private set; }

    public void SetItemId(int id, int needLevel)
    {
        Id = id;
        var chip = StoryItem.Of(id, BagItemType.Chip);
        icon.picture = ItemArt.Icon(chip.Icon);
        qualityImg.picture = chip.Level > 1 ? ItemArt.Frame(chip.Level) : null;
        mask.SetActive(chip.Level != needLevel);
    }

    public void SetItemCount(string count) => num.text = count;

    /// <summary>Sets what happens when chips are added or taken back. Both are called with the id.</summary>
    public void SetTouchAction(Action<int>? add, Action<int>? takeBack) => (touchAction, takenBack) = (add, takeBack);

    public void SetSelect(bool isSelected)
    {
        subBtn.SceneObject.SetActive(isSelected);
        if (!isSelected && BagMgr.Instance.GetChipInfoById(Id) is { } owned) SetItemCount(Invariant($"0/{owned.count}"));
    }

    protected override void OnCreate()
    {
        GetComponent<Button>()!.Clicked += () => touchAction?.Invoke(Id);
        subBtn.Clicked += () => takenBack?.Invoke(Id);
    }
}
