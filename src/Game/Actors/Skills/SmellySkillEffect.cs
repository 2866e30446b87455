using System.Globalization;

namespace KeepTheLamp;

/// <summary>The skill to smell like a zombie: a few of the zombies that notice the hero take him for one of them, for some time.</summary>
public sealed class SmellySkillEffect : SkillEffectBase
{
    private readonly List<SmellyCountDown> smellyTargets = [];
    private float smellyWaitTime;
    private int maxSmellyNum;

    public SmellySkillEffect() : base(NewSkillEffectType.EFFECT_TYPE_SMELLY) => UpdateSkillValue();

    private static SkillDataMgr Skills => SkillDataMgr.Instance;

    public override void UpdateSkillValue()
    {
        if (NewSkillConfig.Instance.GetSkillInfoByEffectType(skillEffectType) is not { } skill) return;

        var level = Skills.GetSkillLvByType(skillEffectType);
        smellyWaitTime = Skills.GetSkillEffectValue_2_ByType(skillEffectType);
        // The special values are also levels: for each one that is reached, one more zombie is fooled.
        maxSmellyNum = (Number(Skills.GetSkillSpacialValueByType(skillEffectType)) ?? 0)
            + skill.upgrade_special.TakeWhile(from => Number(from) <= level).Count();
    }

    public override bool TryActivateSkill<T>(T param)
    {
        if (param is not ZombieObjectHolder zombie || smellyTargets.Count >= maxSmellyNum) return false;
        var chanceInPercent = (int)Skills.GetSkillEffectValue_1_ByType(skillEffectType);
        if (Dice.Range(1, 101) > chanceInPercent) return false;

        smellyTargets.Add(new SmellyCountDown(zombie, Time.Now, smellyWaitTime));
        return true;
    }

    public override void RemoveEffect<T>(T param) => smellyTargets.RemoveAll(target => ReferenceEquals(target.objectHolder, param));

    public override void Update()
    {
        // From the end, since a zombie that is no longer fooled is removed from the list.
        for (var index = smellyTargets.Count - 1; index >= 0; index--)
        {
            var (zombie, since, seconds) = smellyTargets[index];
            if (zombie == null) smellyTargets.RemoveAt(index);
            else if (Time.Now - since >= seconds) zombie.StopSmellyEffect();
            else zombie.UpdateSmellyState((float)(Time.Now - since) / seconds);
        }
    }

    private static int? Number(string text) => int.TryParse(text, CultureInfo.InvariantCulture, out var number) ? number : null;

    private readonly record struct SmellyCountDown(ZombieObjectHolder objectHolder, double since, float totalTime);
}
