namespace KeepTheLamp;

/// <summary>Shows above the hero how much health, stamina and food he has gained.</summary>
public sealed class PlayerEffectHandler(Transform place)
{
    private const float SecondsBetweenTexts = 0.8f;

    private int lastBlood = Current.Vitals.currentBlood;
    private int lastEnergy = Current.Vitals.currentEnergy;
    private int lastHungry = Current.Vitals.currentHungry;

    public bool HasHealed => Current.Vitals.currentBlood > lastBlood;

    public void OnReceivePlayerPropertyChange()
    {
        var delay = 0f;
        Show(Current.Vitals.currentBlood - lastBlood, "Common_Blood", "<color=green>{0}+{1}</color>");
        Show(Current.Vitals.currentEnergy - lastEnergy, "Common_Energy", "<color=#00aeff>{0}+{1}</color>");
        Show(Current.Vitals.currentHungry - lastHungry, "Common_Hungry", "<color=#ffc000>{0}+{1}</color>");
        lastBlood = Current.Vitals.currentBlood;
        lastEnergy = Current.Vitals.currentEnergy;
        lastHungry = Current.Vitals.currentHungry;

        void Show(int gain, string key, string format)
        {
            if (gain <= 0) return;
            var text = string.Format(format, QuillBoxFacade.I18N.GetText(key), gain);
            TextEffectMgr.Instance.PlayPositiveEffect(text, place.Position, delay);
            delay += SecondsBetweenTexts;
        }
    }
}
