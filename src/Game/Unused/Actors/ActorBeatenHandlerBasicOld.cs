namespace KeepTheLamp;

/// <summary>Shows that an actor without a holder component was hit. Sometimes the actor flinches.</summary>
public abstract class ActorBeatenHandlerBasicOld(SceneObject target, Transform hitNumPlayPosPH)
{
    private readonly RedFlash flash = new();

    protected BehaviorTree Tree { get; } = target.GetComponent<BehaviorTree>()!;

    public void OnReceiveHitInfo(HitInfoData hit)
    {
        var place = hitNumPlayPosPH.Position;
        if (!HandleHitInfo(hit))
        {
            flash.Play(target);
            SoundManger.instance.PlayFX(SoundManger.FX.Beaten_01);
            if (Dice.Range(0, 101) <= GameValueConfig.Instance.GetZombieBeatenPercent())
                Tree.SetVariable(PlainVariables.playBeatenEffectTrigger, true);
        }
        TextEffectMgr.Instance.PlayTextInfo(hit.attackValue, hit.isCriticalHit, place, isBadGuy: false);
    }

    /// <returns>Whether only the number over the actor's head is left to show.</returns>
    protected abstract bool HandleHitInfo(HitInfoData hit);
}
