namespace KeepTheLamp;

/// <summary>Reads all tables, in an order in which each finds those that it needs.</summary>
public static class ConfigTables
{
    /// <param name="getJson">The text of a document by its name, such as "ItemConfig".</param>
    public static void Load(Func<string, string> getJson)
    {
        MetaActorConfig.instance.Initialize(getJson("ActorConfig"));
        MetaDialogueConfig.instance.Initialize(getJson("DialogueConfig"));
        MetaMissionItemConfig.instance.Initialize(getJson("MissionItemConfig"));
        MetaNpcConfig.instance.Initialize(getJson("NpcInfoConfig"));
        MetaMapPoolConfig.instance.Initialize(getJson("BornMapPool"), getJson("NormapMapPool"));
        MetaBuildingTemplateConfig.instance.Initialize(getJson("TemplatePool"));
        MetaPrefabPath.instance.Initialize(getJson("PrefabConfig"));
        MetaSceneGenerate.instance.Initialize(getJson("SceneGenerateConfig"));
        MetaWorkshopConfig.instance.Initialize(getJson("WorkshopConfig"));
        MetaDifficultyConfig.instance.Initialize(getJson("difficultyConfig"));
        MetaItemDropConfig.instance.Initialize(getJson("ItemDropConfig"));
        MetaItemConfig.instance.Initialize(getJson("ItemConfig"));
        MetaSkillConfig.instance.Initialize(getJson("SkillConfig"));

        DungeonConfig.Instance.Initialize(getJson("Dungeon"));
        CharacterConfig.Instance.Initialize(getJson("Zombies"));
        HeroConfig.Instance.Initialize(getJson("Hero"));
        ItemConfig.Instance.Initialize(getJson("NewItems"));
        EquipConfig.Instance.Initialize(getJson("Equipment"));
        WeaponConfig.Instance.Initialize(getJson("Arms"));
        TipsConfig.Instance.Initialize(getJson("Tips"));
        PrefabConfig.Instance.Initialize(getJson("PrefabPath"));
        TalkConfig.Instance.Initialize(getJson("Talk"));
        StrengthenConfig.Instance.Initialize(getJson("Strengthen"));
        ErrorCodeConfig.Instance.Initialize(getJson("Errorcode"));
        DropConfig.Instance.Initialize(getJson("Drop"));
        GSConfig.Instance.Initialize(getJson("GS"));
        CardConfig.Instance.Initialize(getJson("Card"));
        IndexConfig.Instance.Initialize(getJson("Index"));
        EnergyConfig.Instance.Initialize(getJson("Energy"));
        GuideConfig.Instance.Initialize(getJson("Guide"));
        ActivityConfig.Instance.Initialize(getJson("Activity"));
        RedesignConfig.Instance.Initialize(getJson("Redesign"));
        AdvertisingConfig.Instance.Initialize(getJson("Advertising"));
        ChannelConfig.Instance.Initialize(getJson("Channel"));
        OtherConfig.Instance.Initialize(getJson("Other"));
        RankConfig.Instance.Initialize(getJson("Rank"));
        RandomNameConfig.Instance.Initialize(getJson("RandomName"));
        GameValueConfig.Instance.Initialize(getJson("GameValue"));
        LanguageConfig.Instance.Initialize(getJson("Language"));
        DefendConfig.Instance.Initialize(getJson("TD"));
        ReformConfig.Instance.Initialize(getJson("ReformConfig"));
        SoundConfig.Instance.Initialize(getJson("Sound"));
        GMConfig.Instance.Initialize(getJson("GMConfig"));
        GiftPackConfig.Instance.Initialize(getJson("GiftPackConfig"));
        NewSkillConfig.Instance.Initialize(getJson("NewSkill"));
        DefendGuideConfig.Instance.Initialize(getJson("DefendGuide"));
        RoundConfig.Instance.Initialize(getJson("Round"));
        AirConfig.Instance.Initialize(getJson("Air"));
    }
}
