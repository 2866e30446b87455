using static KeepTheLamp.PlayerProperty.PROPERTY_TYPE;

namespace KeepTheLamp;

/// <summary>
/// The speech bubble in which the hero now and then says what he lacks. Of several things, he says the first in the list.
/// </summary>
public sealed class ActorTipsBar : SpeechBubble
{
    // The enum has only scrambled names for them.
    private const PlayerProperty.PROPERTY_TYPE Health = duxdkxx, Food = sdfdhhh, Stamina = dvxoeeee;

    private const float ShowSeconds = 2;
    private const float PauseSeconds = 1;
    private const float HeightOfCannonPanel = 1.3f;

    private ActorTipsCheckLogicBasic[] checks = [];

    protected override float Lift
    {
        get
        {
            var cannon = DFGameMgr.Instance.nearWeapon;
            return cannon != null && cannon.IsPanelShown ? HeightOfCannonPanel : 0;
        }
    }

    public bool CheckEachTipsLogic()
    {
        if (GlobalConfig.IsStoryMode) return false;
        foreach (var logic in checks)
        {
            if (!logic.RunCheckLogic(Time.Now)) continue;
            Say(logic.GetTipsText(), ShowSeconds);
            Nod();
            return true;
        }
        return false;
    }

    /// <summary>Says that something bites from behind. New players don't know yet that the hero hits only where he looks.</summary>
    public void WarnOfBiteFromBehind() => Say(QuillBoxFacade.I18N.GetText("ActorTips_Behind"), ShowSeconds);

    public void TellOfWornWeapon() => Say(QuillBoxFacade.I18N.GetText("ActorTips_Worn"), ShowSeconds);

    public void TellOfBrokenWeapon() => Say(QuillBoxFacade.I18N.GetText("ActorTips_Broken"), ShowSeconds);

    protected override void OnActive()
    {
        base.OnActive();
        checks =
        [
            new ActorTipsPlayerPropertyCheckLogic(Health).InitCommonProperty(Dice.Range(10f, 20f), "ActorTips_Blood", checkGapTime: 1),
            new ActorTipsPlayerPropertyCheckLogic(Food).InitCommonProperty(Dice.Range(10f, 20f), "ActorTips_Hungry", checkGapTime: 1),
            new ActorTipsPlayerPropertyCheckLogic(Stamina).InitCommonProperty(Dice.Range(10f, 20f), "ActorTips_Energy", checkGapTime: 1),
            new ActorTipsMaxWeightCheckLogic().InitCommonProperty(Dice.Range(20f, 30f), "ActorTips_Weight", checkGapTime: 5),
            new ActorTipsBossNearCheckLogic().InitCommonProperty(Dice.Range(10f, 20f), "ActorTips_BossNear", checkGapTime: 5),
            new ActorTipsBossArrivedCheckLogic().InitCommonProperty(float.MaxValue, "ActorTips_BossArrived", checkGapTime: 2),
        ];
        StartRoutine(Talk());
    }

    /// <summary>Lets the hero nod, if he stands idle.</summary>
    private static void Nod()
    {
        if (Tools.Instance.GetPlayerObjectHolder() is { } hero && hero.animator.StateName == "Idel") hero.animator.Play("Nod");
    }

    private IEnumerator<Wait> Talk()
    {
        while (true)
        {
            yield return Wait.Seconds(PauseSeconds);
            if (CheckEachTipsLogic()) yield return Wait.Seconds(ShowSeconds + PauseSeconds);
        }
    }
}
