namespace KeepTheLamp;

/// <summary>Runs the skills that act during fights. A new one begins to work in the next scene.</summary>
public sealed class SkillEffectMgr : SingletonComponent<SkillEffectMgr>
{
    private readonly List<SkillEffectBase> effects = [];

    public void GenerateCombatSkillEffects()
    {
        var smell = new SmellySkillEffect();
        if (smell.CheckEffectUnlock() && GetEffectByType(smell.skillEffectType) == null) effects.Add(smell);
    }

    public void OnSkillDataUpdate() => effects.ForEach(effect => effect.UpdateSkillValue());

    public bool TryActivateSkill<T>(NewSkillEffectType effectType, T param) =>
        GetEffectByType(effectType)?.TryActivateSkill(param) ?? false;

    public void RemoveEffect<T>(NewSkillEffectType effectType, T param) => GetEffectByType(effectType)?.RemoveEffect(param);

    public SkillEffectBase? GetEffectByType(NewSkillEffectType type) => effects.Find(effect => effect.skillEffectType == type);

    public void Clear() => effects.Clear();

    protected override void OnFrame()
    {
        foreach (var effect in effects) effect.Update();
    }
}
