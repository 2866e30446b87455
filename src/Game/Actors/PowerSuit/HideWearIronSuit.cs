namespace KeepTheLamp;

/// <summary>Hides a part of the hero that would stick out of the power suit, such as his hair.</summary>
public sealed class HideWearIronSuit : Component
{
    public void OnStateChange()
    {
        var wearsHelmet = !GlobalConfig.IsStoryMode
            && Current.Player.equipmentList[PlayerVo.HatSlot]?.metaID == ItemIds.LighthouseTop;
        GetComponent<Sprite>()!.color = Color.White.WithAlpha(wearsHelmet ? 0 : 1);
    }

    protected override void OnActive()
    {
        Listen(DelegateMgr.Instance.playerUpdateEquipFinish, OnStateChange);
        OnStateChange();
    }
}
