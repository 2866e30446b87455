namespace KeepTheLamp;

/// <summary>A piece of the hero that would stick out of the suit's helmet.</summary>
public sealed class HideWearIronSuit : Component
{
    public void OnStateChange() => GetComponent<Sprite>()!.color = Color.White.WithAlpha(
        !GlobalConfig.IsStoryMode && VoManger.instance.playerVo.equipmentList[0]?.metaID == ItemIds.LighthouseTop ? 0 : 1);

    protected override void OnActive()
    {
        DelegateMgr.Instance.playerUpdateEquipFinish += OnStateChange;
        OnStateChange();
    }

    protected override void OnInactive() => DelegateMgr.Instance.playerUpdateEquipFinish -= OnStateChange;
}
