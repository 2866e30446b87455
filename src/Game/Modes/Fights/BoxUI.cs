namespace KeepTheLamp;

/// <summary>A box in the fights of the story mode. When the hero opens it, all contents fly to him.</summary>
public sealed class BoxUI : Component
{
    private const float SecondsBetweenTips = 0.4f;

    public BoxItemInfo boxItemInfo { get; set; }

    /// <summary>Whether the box contains things that the goal of the place asks for.</summary>
    public bool isTaskBox { get; set; }

    /// <summary>Opens the box, which then vanishes.</summary>
    public void TouchBox()
    {
        var size = DungeonConfig.Instance.GetBoxInfoById(boxItemInfo.boxId)!;
        var finds = Enumerable.Range(0, Dice.Range(size.min, size.max + 1))
            .CountBy(_ => DungeonConfig.Instance.GetRandomItemIdByPoolId(boxItemInfo.pool))
            .ToList();
        if (finds.Count == 0) TipsMgr.Instance.OpenTips(QuillBoxFacade.I18N.GetText("GameSceneUI_NothingFound"));

        foreach (var (turn, (id, count)) in finds.Index())
        {
            var name = ItemConfig.Instance.GetItemInfoById(id)?.name;
            TipsMgr.Instance.OpenTips(string.Format(QuillBoxFacade.I18N.GetText("FlyMsg_02"), name, count), turn * SecondsBetweenTips);

            var found = new CombatItemInfo { id = id, count = count, pos = Transform.Position, isTask = isTaskBox };
            if (isTaskBox) ItemMgr.Instance.AddTaskItem(found);
            else ItemMgr.Instance.AddCombatTempItem(found);
        }
    }
}
