namespace KeepTheLamp;

/// <summary>Lets the hero say that he has little health, stamina or food left.</summary>
public sealed class ActorTipsPlayerPropertyCheckLogic(PlayerProperty.PROPERTY_TYPE type) : ActorTipsCheckLogicBasic
{
    private const float LowShare = 0.3f;

    protected override bool IsCanShow()
    {
        var vitals = Current.Vitals;
        return vitals.GetCurrentValue(type) <= LowShare * vitals.GetMaxValue(type);
    }
}
