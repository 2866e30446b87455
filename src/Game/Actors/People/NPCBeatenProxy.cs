namespace KeepTheLamp;

/// <summary>Handles hits on a person, like those on a zombie. A death is also sent as a notification.</summary>
public sealed class NPCBeatenProxy : ZombieBeatenProxy
{
    /// <summary>The attacker at whom the person turns. It is the real one, since she would else follow the hero for good.</summary>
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
