namespace KeepTheLamp;

/// <summary>Things of the story mode side by side, each of which explains itself at a tap. The cells are kept for the next time.</summary>
public sealed class RewardCells : Component
{
    private const float PopGap = 0.12f;

    /// <summary>Up to this many cells stand in one row, as large as possible.</summary>
    private const int MostHugeCells = 5;
    private const float HugeCell = 128;

    /// <summary>Up to this many cells stand in two rows. More are smaller, in three rows.</summary>
    private const int MostLargeCells = 16;
    private const float LargeCell = 88;
    private const float SmallCell = 58;

    public ObjectTemplate cellTemplate;

    private readonly List<ItemView> cells = [];

    public int Count { get; private set; }

    public void Clear()
    {
        foreach (var cell in cells) cell.SceneObject.SetActive(false);
        Count = 0;
    }

    /// <param name="count">The number; 0 shows none.</param>
    public void AddItem(int id, int count = 0)
    {
        var cell = NextCell();
        cell.SetItemId(id, BagItemType.Item, showBagCount: false);
        cell.SetItemCount(count);
        cell.SetTouchAction(item => Tools.Instance.ShowItemDetailTip(item, BagItemType.Item));
    }

    /// <summary>Adds the rewards of a victory, the rarest first.</summary>
    /// <param name="finds">Things that were found in the fight, which are added.</param>
    public void AddPay(CheckPointInfo place, bool isFirstTime, bool withGold, IEnumerable<CombatItemInfo> finds)
    {
        var awards = isFirstTime ? place.F_award.Concat(place.award) : place.award;
        var items = awards.Select(award => (Id: award.id, Count: award.count))
            .Concat(finds.Select(found => (Id: found.id, Count: found.count)))
            .GroupBy(item => item.Id)
            .Select(same => (Row: ItemConfig.Instance.GetItemInfoById(same.Key)!, Id: same.Key, Count: same.Sum(item => item.Count)))
            .ToList();
        if (isFirstTime && place.diamond > 0) NextCell().SetDimond(place.diamond);
        foreach (var part in items.Where(item => item.Row.make != 0).OrderByDescending(item => item.Row.level))
            AddItem(part.Id, part.Count);
        if (withGold && place.gold > 0) NextCell().SetGold(place.gold);
        foreach (var other in items.Where(item => item.Row.make == 0)) AddItem(other.Id, other.Count);
    }

    /// <summary>Lets the cells appear one after the other, each with a sound.</summary>
    /// <returns>After how many seconds the last one appears.</returns>
    public float PopIn(float delay)
    {
        foreach (var cell in cells.Take(Count))
        {
            cell.Transform.KillTweens();
            cell.Transform.LocalScale = Vector2.Zero;
            cell.Transform.TweenScale(1, seconds: 0.25f).Ease(Ease.OutBack).Delay(delay)
                .Unscaled().Begins(() => ButtonEvents.Play(SoundManger.FX.GUI_award));
            delay += PopGap;
        }
        return delay + PopGap;
    }

    private ItemView NextCell()
    {
        if (Count == cells.Count) cells.Add(cellTemplate.Copy<ItemView>(SceneObject));
        var cell = cells[Count++];
        cell.SceneObject.SetActive(true);
        SceneObject.GetComponent<GridLayout>()!.cellSize = new Vector2(Count switch
        {
            <= MostHugeCells => MathF.Min(HugeCell, SceneObject.Rect.Size.Y),
            <= MostLargeCells => LargeCell,
            _ => SmallCell,
        });
        return cell;
    }
}
