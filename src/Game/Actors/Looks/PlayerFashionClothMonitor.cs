namespace KeepTheLamp;

/// <summary>Shows on the hero what he wears in the survival game, whenever it changes.</summary>
public sealed class PlayerFashionClothMonitor : Component
{
    public enum PLAYER_SIZE { S, M, L }

    public PLAYER_SIZE playerSize = PLAYER_SIZE.M;

    private Outfit? outfit;

    protected override void OnStart()
    {
        outfit = new Outfit(SceneObject.Find("Skeleton")!, playerSize);
        Listen(QuillBoxFacade.NOTIFY.On(NotifyConfig.PLAYER_VO_WEAR_ITEM_LIST_CHANGE), Refresh);
        Refresh();
    }

    private void Refresh()
    {
        if (GlobalConfig.IsStoryMode) return;

        outfit!.ShowWhatIsWorn();
        IronmanMgr.Instance.RefreshWearState();
        DelegateMgr.Instance.playerUpdateEquipFinish.Send();
    }
}
