namespace KeepTheLamp;

/// <summary>The saved record of a zombie, a boss or a person in a building.</summary>
public class ActorVo : BuildingStuffVoBasic
{
    private float enhanceHpValue;
    private float enhanceATKValue;

    public int blood;
    public int maxBlood;

    /// <summary>The level of the building for which it was made; 0 for actors that are part of a room.</summary>
    public int roomLevel;

    /// <summary>The factor for its health, at least 1. It isn't saved, since <see cref="maxBlood"/> contains it.</summary>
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
