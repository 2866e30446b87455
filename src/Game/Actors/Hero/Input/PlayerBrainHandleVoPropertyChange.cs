namespace KeepTheLamp;

/// <summary>Shows gained health, stamina and food above the hero, and makes him limp while he is badly hurt.</summary>
public sealed class PlayerBrainHandleVoPropertyChange(PlayerBrainBD brain) : PlayerBrainHandler(brain)
{
    private PlayerEffectHandler gains;

    public override void Initialize()
    {
        gains = new PlayerEffectHandler(Brain.bodyObjectHolder.hitNumPlayPosPH);
        RefreshIsWeak();
        Listen(Notify.On(NotifyConfig.PLAYER_VO_PROPERTY_CHANGE), OnReceivePlayerPropertyChange);
    }

    private void OnReceivePlayerPropertyChange()
    {
        if (gains.HasHealed) Brain.bodyObjectHolder.bloodBar.Show(Current.Vitals.currentBlood, Current.Vitals.maxBlood);
        gains.OnReceivePlayerPropertyChange();
        RefreshIsWeak();
    }

    private void RefreshIsWeak()
    {
        var hero = Current.Hero;
        Brain.bodyObjectHolder.animator.SetBool("isWeak", GlobalConfig.IsStoryMode
            ? (float)hero.Hp / hero.maxHp <= GlobalConfig.IN_WEAK_PERCENT
            : (float)Current.Vitals.currentBlood / Current.Vitals.maxBlood <= GameVariable.InWeakPercent);
    }
}
