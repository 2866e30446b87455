namespace KeepTheLamp;

/// <summary>Shows what the player has just got, one thing after the other. The caller has to give it.</summary>
public sealed class GainItemsUI : BaseUI
{
    private const int FewItems = 3;
    private const float NarrowWidth = 500;
    private const float WideWidth = 650;
    private const float Rim = 40;
    private const int MostWithNames = 4;
    private const float SecondsBeforeFirst = 0.15f;
    private const float SecondsBetween = 0.16f;

    public RectTransform bgRect;
    public HorizontalLayout layout;
    public TaskAwardItem[] items = [];
    public Text titleTxt;

    private int itemCount;

    /// <param name="oldList">Things of the survival game.</param>
    /// <param name="newList">Things of the story mode.</param>
    /// <param name="specialImgPath">A picture that is shown first, for something that is no item.</param>
    /// <param name="cup">Coins of the survival game.</param>
    public void SetItemList(List<MetaCombineInfo>? oldList, List<BagCombineItem>? newList = null,
        int gold = 0, int diamond = 0, string specialImgPath = "", int prestige = 0, int cup = 0)
    {
        var rewards = new RewardList();
        if (specialImgPath != "") rewards.Add(cell => cell.SetSpecialPic(specialImgPath));
        rewards.AddItems(oldList, newList);
        rewards.AddMoney(diamond, cell => cell.SetDimondView(diamond));
        rewards.AddMoney(gold, cell => cell.SetGoldView(gold, isNew: true));
        rewards.AddMoney(prestige, cell => cell.SetPrestigeView(prestige));
        rewards.AddMoney(cup, cell => cell.SetGoldView(cup, isNew: false));

        itemCount = Math.Min(rewards.Count, items.Length);
        foreach (var (index, cell) in items.Index())
        {
            cell.SceneObject.SetActive(index < itemCount);
            if (index < itemCount) rewards[index](cell);
            cell.nameTxt!.SceneObject.SetActive(itemCount <= MostWithNames);
            cell.GetComponent<RewardShine>()!.Hide();
        }
        SetTitle("");
        SetBgSize();
        StopRoutines();
        StartRoutine(ShowOneByOne());
    }

    /// <summary>Sets the line above the rewards. To be called after <see cref="SetItemList"/>, which clears it.</summary>
    public void SetTitle(string text) => titleTxt.text = text;

    protected override void OnActive()
    {
        base.OnActive();
        ButtonEvents.Play(SoundManger.FX.GUI_award);
    }

    private void SetBgSize()
    {
        layout.spacing = Math.Max(5, 70 - 10 * itemCount);
        var width = Math.Max(itemCount > FewItems ? WideWidth : NarrowWidth, layout.PreferredWidth + 2 * Rim);
        bgRect.Size = bgRect.Size with { X = width };
    }

    private IEnumerator<Wait> ShowOneByOne()
    {
        yield return Wait.RealSeconds(SecondsBeforeFirst);
        foreach (var cell in items[..itemCount])
        {
            cell.GetComponent<RewardShine>()!.Pop();
            ButtonEvents.Play(SoundManger.FX.Award);
            yield return Wait.RealSeconds(SecondsBetween);
        }
        foreach (var cell in items[..itemCount]) cell.GetComponent<RewardShine>()!.Glow();
    }
}
