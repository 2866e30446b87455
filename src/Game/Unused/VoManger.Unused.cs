namespace KeepTheLamp;

public sealed partial class VoManger
{
    /// <summary>Changes the run to another hero. The old one no longer matters.</summary>
    public void ChangePlayer(int index, int oldIndex) => ChangePlayer(index);

    /// <summary>
    /// Applies the account's chosen skill to the run. A skill that the player doesn't own does nothing. The game uses
    /// <see cref="SkillDataMgr.SyncSkillEffect"/>.
    /// </summary>
    public void AdjustSkillInfluence()
    {
        var id = appVo.choiceSkillMetaID;
        if (id == GlobalConfig.DEFAULT_SKILL_META_ID) return;
        if (MetaSkillConfig.instance.GetSkillMeta(id) is not { } skill)
        {
            Log.Error($"The chosen skill \"{id}\" doesn't exist (HCPPCzRc1z).");
            return;
        }

        var (value, body) = (MetaSkillConfig.instance.GetEffectValue(id, appVo.GetSkillNowLevel(id)), playerVo.property);
        if (value == 0) return;

        switch (skill.effectType)
        {
            case MetaSkill.EFFECT_TYPE_EXTRA_HUNGRY: gameVo.skillEatExtraGainPercent = value; break;
            case MetaSkill.EFFECT_TYPE_CHEST_EXTRA_GAIN: gameVo.skillSearchChestExtraGainPercent = value; break;
            case MetaSkill.EFFECT_TYPE_TOOL_WORKSHOP_DOUBLE: gameVo.skillToolWorkShopDoublePercent = value; break;
            case MetaSkill.EFFECT_TYPE_FOOD_WORKSHOP_DOUBLE: gameVo.skillFoodWorkShopDoublePercent = value; break;
            case MetaSkill.EFFECT_TYPE_HIT_CRITICAL: gameVo.skillCriticalRate = value; break;
            case MetaSkill.EFFECT_TYPE_MORE_BLOOD: body.currentBlood = body.maxBlood = body.baseMaxBlood += value; break;
            case MetaSkill.EFFECT_TYPE_MORE_HUNGRY: body.currentHungry = body.maxHungry = body.baseMaxHungry += value; break;
            case MetaSkill.EFFECT_TYPE_MORE_ENERGY: body.currentEnergy = body.maxEnergy = body.baseMaxEnergy += value; break;
        }
    }
}
