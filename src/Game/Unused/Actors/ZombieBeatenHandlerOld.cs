namespace KeepTheLamp;

/// <summary>Wounds a <see cref="ZombieFacade"/>. If it has no enemy yet, it attacks the attacker.</summary>
public sealed class ZombieBeatenHandlerOld(ZombieFacade zombie, ActorBloodBar bloodBar)
    : ActorBeatenHandlerBasicOld(zombie.SceneObject, zombie.hitNumPlayPosPH)
{
    protected override bool HandleHitInfo(HitInfoData hit)
    {
        if (hit.IsMiss) return false;

        var vo = zombie.vo!;
        vo.SubBlood(hit.attackValue);
        bloodBar.Show(vo.blood, vo.maxBlood);
        if (vo.blood > 0)
        {
            if (Tree.GetVariable<SceneObject>(PlainVariables.aimTarget) == null) Tree.SetVariable(PlainVariables.aimTarget, hit.attacker);
            return false;
        }

        EntityMgr.Instance.RemoveEntity(zombie.SceneObject);
        zombie.SceneObject.Destroy();
        Current.Building?.TryToRemoveFromActiveStuffVo(vo);
        return true;
    }
}
