namespace KeepTheLamp;

/// <summary>Keeps the hero's picture in step with what he wears. The story mode has no clothes.</summary>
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
