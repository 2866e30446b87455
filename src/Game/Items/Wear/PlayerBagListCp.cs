namespace KeepTheLamp;

/// <summary>The grid of the bag dialog, with everything that the hero carries and wears.</summary>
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

    /// <summary>Makes the cells when the dialog is prepared, since that takes long.</summary>
    protected override void DoInitialize() => Refresh();

    protected override IReadOnlyList<ItemVo> GetSourceItemVoList() => Current.Player.bagList;
}
