namespace KeepTheLamp;

/// <summary>Shows above the hero what he has gained, and lets him limp while he is badly hurt.</summary>
public sealed class PlayerBrainHandleVoPropertyChange(PlayerBrainBD brain) : PlayerBrainHandler(brain)
{
    private const float SecondsBetweenTexts = 0.8f;

    private int mLastCheckBlood, mLastCheckEnergy, mLastCheckHungry;

    private static PlayerProperty Body => VoManger.instance.playerVo.property;

    public override void Initialize()
    {
        Remember();
        Notify.AddListener(NotifyConfig.PLAYER_VO_PROPERTY_CHANGE, OnReceivePlayerPropertyChange);
    }

    public override void Dispose() => Notify.RemoveListener(NotifyConfig.PLAYER_VO_PROPERTY_CHANGE, OnReceivePlayerPropertyChange);

    private void OnReceivePlayerPropertyChange()
    {
        var hero = Brain.bodyObjectHolder;
        var delay = 0f;
        Show(Body.currentBlood - mLastCheckBlood, "Common_Blood", "<color=green>{0}+{1}</color>");
        Show(Body.currentEnergy - mLastCheckEnergy, "Common_Energy", "<color=#00aeff>{0}+{1}</color>");
        Show(Body.currentHungry - mLastCheckHungry, "Common_Hungry", "<color=#ffc000>{0}+{1}</color>");
        if (Body.currentBlood > mLastCheckBlood) hero.bloodBar.Show(Body.currentBlood, Body.maxBlood);
        Remember();

        void Show(int gain, string key, string format)
        {
            if (gain <= 0) return;

            var text = string.Format(format, QuillBoxFacade.I18N.GetText(key), gain);
            TextEffectMgr.Instance.PlayPositiveEffect(text, hero.hitNumPlayPosPH.Position, delay);
            delay += SecondsBetweenTexts;
        }
    }

    private void Remember()
    {
        (mLastCheckBlood, mLastCheckEnergy, mLastCheckHungry) = (Body.currentBlood, Body.currentEnergy, Body.currentHungry);
        RefreshIsWeak();
    }

    private void RefreshIsWeak()
    {
        var hero = HeroMgr.Instance.HeroDataInfo;
        Brain.bodyObjectHolder.animator.SetBool("isWeak", GlobalConfig.IsStoryMode
            ? (float)hero.Hp / hero.maxHp <= GlobalConfig.IN_WEAK_PERCENT
            : (float)Body.currentBlood / Body.maxBlood <= GameVariable.InWeakPercent);
    }
}
