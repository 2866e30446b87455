namespace KeepTheLamp;

/// <summary>What things do to the survivor when he eats or wears them.</summary>
public static partial class PlayerVoHanlder
{
    public static void ChangePlayerPropertyByEffect(ITEM_EFFECT_TYPE type, float value)
    {
        var property = Player.property;
        switch (type)
        {
            case ITEM_EFFECT_TYPE.RECKSKD_XSFIXXX:
                property.AddBlood((int)value);
                break;
            case ITEM_EFFECT_TYPE.RECLDL_XLVJHHH:
                property.AddHungry(Floor(value * (1 + VoManger.instance.gameVo.skillEatExtraGainPercent * 0.01f)));
                break;
            case ITEM_EFFECT_TYPE.REFDKF_DFKLDEEE:
                property.AddEnergy((int)value);
                break;
            case ITEM_EFFECT_TYPE.ADD_ATTACK:
                Player.UpAttackValue += (int)value;
                ServerDataMgr.Instance.OnUploadBaseAtkRequest();
                break;
            case ITEM_EFFECT_TYPE.SUB_HP:
                property.SubBlood((int)value);
                if (property.currentBlood <= 0) QuillBoxFacade.NOTIFY.Broadcast(NotifyConfig.CALL_TO_HANDLE_PLAYER_DIED);
                break;
            case ITEM_EFFECT_TYPE.ADD_ENENGY_PERCENTAGE:
                property.AddEnergy(Floor(value * 0.01f * property.maxEnergy));
                break;
            case ITEM_EFFECT_TYPE.ADD_HP_PERCENTAGE:
                property.AddBlood(Floor(value * 0.01f * property.maxBlood));
                break;
            case ITEM_EFFECT_TYPE.ADD_HUNGER_PERCENTAGE:
                property.AddHungry(Floor(value * 0.01f * property.maxHungry));
                break;
            default:
                Log.Warning("NrGnHghMbPOkZWQm:" + type);
                break;
        }
    }

    /// <summary>What the survivor can be at most: by himself, by what he has learned, by what he wears.</summary>
    public static void RecalcuatePlayerBasicProperty()
    {
        var skills = SkillDataMgr.Instance;
        var property = Player.property;
        var blood = property.baseMaxBlood + Floor(skills.GetSkillEffectValue_1_ByType(NewSkillEffectType.EFFECT_TYPE_MORE_BLOOD));
        var energy = property.baseMaxEnergy + Floor(skills.GetSkillEffectValue_1_ByType(NewSkillEffectType.EFFECT_TYPE_MORE_ENERGY));
        var hungry = property.baseMaxHungry + Floor(skills.GetSkillEffectValue_1_ByType(NewSkillEffectType.EFFECT_TYPE_MORE_HUNGRY));
        var weight = property.baseMaxWeight;
        var speed = skills.GetSkillEffectValue_1_ByType(NewSkillEffectType.EFFECT_TYPE_RUN_FUST);

        foreach (var effect in Player.equipmentList.SelectMany(item => item?.meta?.effect ?? []))
        {
            var value = (int)effect.value;
            switch (effect.type)
            {
                case ITEM_EFFECT_TYPE.ZBSS_JAI_DA_XXX: blood += value; break;
                case ITEM_EFFECT_TYPE.ZBSS_JIA_DA_DFJHH: hungry += value; break;
                case ITEM_EFFECT_TYPE.ZBFKD_JIA_DA_DFJLKEEE: energy += value; break;
                case ITEM_EFFECT_TYPE.ZBSFD_JIA_DA_FDKZZZZ: weight += value; break;
                case ITEM_EFFECT_TYPE.ADD_SPEED: speed += value; break;
            }
        }

        property.SetMaxBlood(blood);
        property.SetMaxEnergy(energy);
        property.SetMaxHungry(hungry);
        property.SetMaxWeight(weight);
        property.SetSpeedAdd(speed);
    }

    private static int Floor(float value) => (int)MathF.Floor(value);
}
