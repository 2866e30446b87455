namespace KeepTheLamp;

/// <summary>A skill that acts during a fight, instead of changing a number of the run.</summary>
public abstract class SkillEffectBase(NewSkillEffectType type)
{
    public NewSkillEffectType skillEffectType => type;

    public bool CheckEffectUnlock() => SkillDataMgr.Instance.GetSkillLvByType(type) > 0;

    /// <summary>The level may have changed.</summary>
    public abstract void UpdateSkillValue();

    public abstract bool TryActivateSkill<T>(T param);

    public abstract void RemoveEffect<T>(T param);

    /// <summary>Every frame.</summary>
    public abstract void Update();
}
