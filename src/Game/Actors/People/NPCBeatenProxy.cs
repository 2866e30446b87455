namespace KeepTheLamp;

/// <summary>The living are wounded like the dead, but their death is news.</summary>
public sealed class NPCBeatenProxy : ZombieBeatenProxy
{
    /// <summary>A friend who is bitten from behind turns on the biter. She would trail after the hero for good if she blamed him.</summary>
    protected override SceneObject? Blame(HitInfoData hit)
    {
        if (SceneObject.Tag == GlobalConfig.TAG_BAD_GUY) return base.Blame(hit);
        return hit.attacker != null && hit.attacker.Tag == GlobalConfig.TAG_BAD_GUY ? hit.attacker : null;
    }

    /// <summary>A bite sounds as it does on the hero.</summary>
    protected override void PlayHitSound(string weaponID)
    {
        if (weaponID == "") SoundManger.instance.PlayFX(SoundManger.FX.Beaten_01, Transform.Position);
        else base.PlayHitSound(weaponID);
    }

    protected override void OnActorDead()
    {
        QuillBoxFacade.NOTIFY.Broadcast(NotifyConfig.ON_NPC_DEAD);
        base.OnActorDead();
    }
}
