namespace KeepTheLamp;

/// <summary>A zombie, a boss or a trader.</summary>
public class ActorVo : BuildingStuffVoBasic
{
    private float enhanceHpValue;
    private float enhanceATKValue;

    public int blood;
    public int maxBlood;

    /// <summary>The level of the building that it was made for. Those who come with a room have none.</summary>
    public int roomLevel;

    /// <summary>How many times tougher than its row; never less than that.</summary>
    public float EnhanceHpValue
    {
        get => Math.Max(1, enhanceHpValue);
        set => enhanceHpValue = value;
    }

    public float EnhanceATKValue
    {
        get => Math.Max(1, enhanceATKValue);
        set => enhanceATKValue = value;
    }

    public void SubBlood(int subNum) => blood = Math.Max(0, blood - Math.Abs(subNum));

    public override string GetVoClassName() => BuildingStuffVoFactory.CLASS_ACTOR_VO;

    protected override void OwnFields(JsonFields json)
    {
        json.Field("actor_a", ref blood);
        json.Field("actor_b", ref maxBlood);
        json.Field("actor_c", ref roomLevel);
        json.Field("actor_d", ref enhanceATKValue);
    }
}
