namespace KeepTheLamp;

/// <summary>Base of skills that act during a fight. All others only change values.</summary>
public abstract class SkillEffectBase(NewSkillEffectType type)
{
    public NewSkillEffectType skillEffectType => type;

    public bool CheckEffectUnlock() => SkillDataMgr.Instance.GetSkillLvByType(type) > 0;

    /// <summary>Called when the level may have changed.</summary>
    public abstract void UpdateSkillValue();

    /// <param name="param">What the skill acts on, such as a zombie.</param>
    /// <returns>Whether it works this time.</returns>
    public abstract bool TryActivateSkill<T>(T param);

    public abstract void RemoveEffect<T>(T param);

    /// <summary>Called in each frame.</summary>
    public abstract void Update();
}
