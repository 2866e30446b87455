namespace KeepTheLamp;

/// <summary>Shows above the hero what he has gained in health, stamina and food since it last looked.</summary>
public sealed class PlayerEffectHandler(Transform place)
{
    private const float SecondsBetweenTexts = 0.8f;

    private int mLastCheckBlood = Body.currentBlood, mLastCheckEnergy = Body.currentEnergy, mLastCheckHungry = Body.currentHungry;

    public bool HasHealed => Body.currentBlood > mLastCheckBlood;

    private static PlayerProperty Body => VoManger.instance.playerVo.property;

    public void OnReceivePlayerPropertyChange()
    {
        var delay = 0f;
        Show(Body.currentBlood - mLastCheckBlood, "Common_Blood", "<color=green>{0}+{1}</color>");
        Show(Body.currentEnergy - mLastCheckEnergy, "Common_Energy", "<color=#00aeff>{0}+{1}</color>");
        Show(Body.currentHungry - mLastCheckHungry, "Common_Hungry", "<color=#ffc000>{0}+{1}</color>");
        (mLastCheckBlood, mLastCheckEnergy, mLastCheckHungry) = (Body.currentBlood, Body.currentEnergy, Body.currentHungry);

        void Show(int gain, string key, string format)
        {
            if (gain <= 0) return;
            var text = string.Format(format, QuillBoxFacade.I18N.GetText(key), gain);
            TextEffectMgr.Instance.PlayPositiveEffect(text, place.Position, delay);
            delay += SecondsBetweenTexts;
        }
    }
}
