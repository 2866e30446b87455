namespace KeepTheLamp;

/// <summary>Shows above the hero what he has gained in health, stamina and food since it last looked.</summary>
public sealed class PlayerEffectHandler(Transform place)
{
    private const float SecondsBetweenTexts = 0.8f;

    private int mLastCheckBlood = Vitals.currentBlood, mLastCheckEnergy = Vitals.currentEnergy, mLastCheckHungry = Vitals.currentHungry;

    public bool HasHealed => Vitals.currentBlood > mLastCheckBlood;

    private static PlayerProperty Vitals => VoManger.instance.playerVo.property;

    public void OnReceivePlayerPropertyChange()
    {
        var delay = 0f;
        Show(Vitals.currentBlood - mLastCheckBlood, "Common_Blood", "<color=green>{0}+{1}</color>");
        Show(Vitals.currentEnergy - mLastCheckEnergy, "Common_Energy", "<color=#00aeff>{0}+{1}</color>");
        Show(Vitals.currentHungry - mLastCheckHungry, "Common_Hungry", "<color=#ffc000>{0}+{1}</color>");
        (mLastCheckBlood, mLastCheckEnergy, mLastCheckHungry) = (Vitals.currentBlood, Vitals.currentEnergy, Vitals.currentHungry);

        void Show(int gain, string key, string format)
        {
            if (gain <= 0) return;
            var text = string.Format(format, QuillBoxFacade.I18N.GetText(key), gain);
            TextEffectMgr.Instance.PlayPositiveEffect(text, place.Position, delay);
            delay += SecondsBetweenTexts;
        }
    }
}
