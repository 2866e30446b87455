namespace KeepTheLamp;

/// <summary>The grid of the bag dialog: all that the hero carries, what he wears included.</summary>
public sealed class PlayerBagListCp : ItemListCpBasic
{
    private static readonly string[] changes =
    [
        NotifyConfig.PLAYER_VO_BAG_LIST_CHANGE, NotifyConfig.PLAYER_VO_PROPERTY_CHANGE, NotifyConfig.PLAYER_VO_WEAR_ITEM_LIST_CHANGE,
    ];

    public override void OnShow()
    {
        foreach (var change in changes) Listen(QuillBoxFacade.NOTIFY.On(change), Refresh);
        ShowFromStart();
    }

    /// <summary>Making the cells is what takes long.</summary>
    protected override void DoInitialize() => Refresh();

    protected override IReadOnlyList<ItemVo> GetSourceItemVoList() => Current.Player.bagList;
}
