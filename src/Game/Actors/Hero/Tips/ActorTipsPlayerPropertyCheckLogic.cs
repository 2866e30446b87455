namespace KeepTheLamp;

/// <summary>He is low on health, stamina or food.</summary>
public sealed class ActorTipsPlayerPropertyCheckLogic(PlayerProperty.PROPERTY_TYPE type) : ActorTipsCheckLogicBasic
{
    private const float UNDER_MAX_VALUE_PERCENT = 0.3f;

    protected override bool IsCanShow()
    {
        var body = VoManger.instance.playerVo.property;
        return body.GetCurrentValue(type) <= UNDER_MAX_VALUE_PERCENT * body.GetMaxValue(type);
    }
}
