namespace KeepTheLamp;

/// <summary>
/// The values of an actor without a holder component, such as its health. Its behaviour tree keeps them in the variable "vo".
/// </summary>
[Record]
public sealed class ActorAttributeData
{
    public enum RANGE_TYPE { ATTACK_RANGE, VIEW_RANGE, CHEASE_RANGE, CLOSE_TO_RANGE, HIT_PHYISC_TETS_RANGE }

    /// <summary>A value of <see cref="bulletNum"/>: the actor's weapon isn't a gun.</summary>
    public const int NeedsNoBullets = -1;

    public float attackRange;
    public float attackCoolDown;
    public float chaseRange;
    public float closeRange;
    public int currentBlood;
    public float hitPhysicTestRange;
    public float moveSpeedX;
    public GlobalConfig.DIRECTION_2D originalFaceTo;
    public float viewRange;
    public int bulletNum;

    public float GetRangeByType(RANGE_TYPE type)
    {
        switch (type)
        {
            case RANGE_TYPE.ATTACK_RANGE: return attackRange;
            case RANGE_TYPE.VIEW_RANGE: return viewRange;
            case RANGE_TYPE.CHEASE_RANGE: return chaseRange;
            case RANGE_TYPE.CLOSE_TO_RANGE: return closeRange;
            case RANGE_TYPE.HIT_PHYISC_TETS_RANGE: return hitPhysicTestRange;
            default:
                Log.Error("unknow range type: " + type);
                return 0;
        }
    }
}
