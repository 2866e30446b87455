namespace KeepTheLamp;

/// <summary>Lets found things fly to the bag, or to the list of the goal, one after the other.</summary>
public sealed class ItemUI : Component
{
    private const float SecondsBetween = 0.2f;
    private const float SecondsOfFlight = 1.2f;
    private const float SizeAtStart = 1, SizeAtEnd = 0.5f;
    private const float AboveTheHeads = 2.8f;

    public ObjectTemplate itemPrefab;
    public Transform endObj;
    public Transform taskEnd;

    private readonly Queue<CombatItemInfo> waiting = [];
    private readonly Stack<ItemView> itemPool = [];
    private double nextStart;

    protected override void OnActive() => Listen(DelegateMgr.Instance.PlayItemEffectListener, waiting.Enqueue);

    protected override void OnFrame()
    {
        if (Time.Now < nextStart || !waiting.TryDequeue(out var found)) return;
        nextStart = Time.Now + SecondsBetween;
        PlayFlyItem(found);
    }

    private void PlayFlyItem(CombatItemInfo found)
    {
        if (!itemPool.TryPop(out var cell)) cell = itemPrefab.Copy(SceneObject).GetComponent<ItemView>()!;
        cell.SceneObject.SetActive(true);
        cell.SetItemId(found.id, EquipType.Item, showBagCount: false);
        cell.SetItemCount(found.count);

        var (flier, goal) = (cell.Transform, found.isTask ? taskEnd : endObj);
        flier.LocalPosition = Canvases.SceneToLocal(SceneObject.Rect, found.pos + AboveTheHeads * Vector2.UnitY);
        flier.LocalScale = new Vector2(SizeAtStart);
        flier.TweenScale(SizeAtEnd, SecondsOfFlight).Ease(Ease.InQuint);
        flier.TweenLocalPosition(Transform.PointToLocal(goal.Position), SecondsOfFlight).Ease(Ease.InCubic).Then(() =>
        {
            HudMotion.Pop(goal);
            cell.SceneObject.SetActive(false);
            itemPool.Push(cell);
        });
    }
}
