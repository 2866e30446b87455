namespace KeepTheLamp;

/// <summary>The effects of things that the hero eats or wears.</summary>
public static partial class PlayerVoHanlder
{
    /// <summary>What the hero gets out of a meal: a skill makes more of it.</summary>
    public static int FoodOf(float meal) => Floor(meal * (1 + Current.Run.skillEatExtraGainPercent * 0.01f));

    public static void ChangePlayerPropertyByEffect(ITEM_EFFECT_TYPE type, float value)
    {
        var vitals = Current.Vitals;
        switch (type)
        {
            case ITEM_EFFECT_TYPE.HEALTH:
                vitals.AddBlood((int)value);
                break;
            case ITEM_EFFECT_TYPE.FOOD:
                vitals.AddHungry(FoodOf(value));
                break;
            case ITEM_EFFECT_TYPE.STAMINA:
                vitals.AddEnergy((int)value);
                break;
            case ITEM_EFFECT_TYPE.ADD_ATTACK:
                Current.Player.UpAttackValue += (int)value;
                ServerDataMgr.Instance.OnUploadBaseAtkRequest();
                break;
            case ITEM_EFFECT_TYPE.SUB_HP:
                vitals.SubBlood((int)value);
                if (vitals.currentBlood <= 0) QuillBoxFacade.NOTIFY.Broadcast(NotifyConfig.CALL_TO_HANDLE_PLAYER_DIED);
                break;
            case ITEM_EFFECT_TYPE.ADD_ENENGY_PERCENTAGE:
                vitals.AddEnergy(Floor(value * 0.01f * vitals.maxEnergy));
                break;
            case ITEM_EFFECT_TYPE.ADD_HP_PERCENTAGE:
                vitals.AddBlood(Floor(value * 0.01f * vitals.maxBlood));
                break;
            case ITEM_EFFECT_TYPE.ADD_HUNGER_PERCENTAGE:
                vitals.AddHungry(Floor(value * 0.01f * vitals.maxHungry));
                break;
            // These say where a thing can be thrown, and what fertiliser does for a garden bed. Neither changes the hero.
            case ITEM_EFFECT_TYPE.THROW_SAFE_SCENE_OUT_HOUSE or ITEM_EFFECT_TYPE.ACCELERATED_GROWTH:
                break;
            default:
                Log.Warning($"The effect {type} of an item does nothing (NrGnHghMbPOkZWQm).");
                break;
        }
    }

    /// <summary>Works out the hero's highest values anew, from his own ones, his skills and his clothes.</summary>
    public static void RecalcuatePlayerBasicProperty()
    {
        var skills = SkillDataMgr.Instance;
        var vitals = Current.Vitals;
        var blood = vitals.baseMaxBlood + Floor(skills.GetSkillEffectValue_1_ByType(NewSkillEffectType.EFFECT_TYPE_MORE_BLOOD));
        var energy = vitals.baseMaxEnergy + Floor(skills.GetSkillEffectValue_1_ByType(NewSkillEffectType.EFFECT_TYPE_MORE_ENERGY));
        var hungry = vitals.baseMaxHungry + Floor(skills.GetSkillEffectValue_1_ByType(NewSkillEffectType.EFFECT_TYPE_MORE_HUNGRY));
        var weight = vitals.baseMaxWeight;
        var speed = skills.GetSkillEffectValue_1_ByType(NewSkillEffectType.EFFECT_TYPE_RUN_FUST);

        foreach (var effect in Current.Player.equipmentList.SelectMany(item => item?.meta?.effect ?? []))
        {
            var value = (int)effect.value;
            switch (effect.type)
            {
                case ITEM_EFFECT_TYPE.MOST_HEALTH: blood += value; break;
                case ITEM_EFFECT_TYPE.MOST_FOOD: hungry += value; break;
                case ITEM_EFFECT_TYPE.MOST_STAMINA: energy += value; break;
                case ITEM_EFFECT_TYPE.MOST_WEIGHT: weight += value; break;
                case ITEM_EFFECT_TYPE.ADD_SPEED: speed += value; break;
            }
        }

        vitals.SetMaxBlood(blood);
        vitals.SetMaxEnergy(energy);
        vitals.SetMaxHungry(hungry);
        vitals.SetMaxWeight(weight);
        vitals.SetSpeedAdd(speed);
    }

    private static int Floor(float value) => (int)MathF.Floor(value);
}
