namespace KeepTheLamp;

/// <summary>
/// A boss on the world map. After some steps asleep, it takes one step towards the player for each of the player's steps.
/// </summary>
public sealed class BigMapBoss : BigMapActorBasic
{
    /// <summary>How long its step takes, as a share of the player's.</summary>
    public float speed = 0.7f;

    public Sprite face;
    public SceneObject sleepMark;

    /// <summary>The bar for the boss's health.</summary>
    public Transform bloodBar;

    private int stepsLeft;
    private Tween? walk;

    private float StepSeconds => speed * GlobalConfig.BIG_MAP_MOVE_SPEED_BASIC;

    private QBIntVector2 Prey => map.player.TileUnderfoot;

    protected override void OnStart()
    {
        bloodBar.LocalScale = new Vector2((float)Vo.bossVo.blood / Math.Max(1, Vo.bossVo.maxBlood), 1);
        ShowSleep();
    }

    public override void StartRoundLogic(int roundStep)
    {
        var slept = Math.Clamp(Vo.bossRemainSleepRoundNum, 0, roundStep);
        Vo.bossRemainSleepRoundNum -= slept;
        stepsLeft = roundStep - slept;
        if (slept == 0) TryToChasePlayerForOneRound();
        else walk = this.TweenNothing(slept * StepSeconds).Then(TryToChasePlayerForOneRound);
    }

    public override void StopRound()
    {
        walk?.Kill();
        walk = null;
        stepsLeft = 0;
    }

    private void TryToChasePlayerForOneRound()
    {
        ShowSleep();
        while (stepsLeft-- > 0)
        {
            if (PathTo(Prey).paths is [_, var next, ..])
            {
                StepTo(next);
                return;
            }
            Log.Warning("BigMap Boss can't find path should not happen");
        }
        walk = null;
        OnRoundLogicFinish();
    }

    private void StepTo(QBIntVector2 tile) =>
        walk = Transform.TweenLocalPosition(BigMapUtils.GetTileCenterPos(tile), StepSeconds)
            .Ease(Ease.Linear)
            .EachStep(UpdateDuringChase)
            .Then(() =>
            {
                // The boss may have caught the player in the last frame of the step, which has stopped it.
                if (walk != null) TryToChasePlayerForOneRound();
            });

    private void UpdateDuringChase()
    {
        UpdateVoTileIndexByCurrentPos();
        if (Vo.Tile == Prey) map.OnBossChaseOnPlayer(this);
    }

    private void ShowSleep() => sleepMark.SetActive(Vo.bossRemainSleepRoundNum > 0);
}
