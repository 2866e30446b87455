namespace KeepTheLamp;

/// <summary>Makes an empty record of the right class when a saved game is read. The class is known by a letter.</summary>
public static class BuildingStuffVoFactory
{
    public const string CLASS_BASIC = "a";
    public const string CLASS_ACTOR_VO = "b";
    public const string CLASS_BLACK_COVER_VO = "c";
    public const string CLASS_CHEST_VO = "d";
    public const string CLASS_DOOR_STUFF_VO = "e";
    public const string CLASS_LIGHT_SWITCH_VO = "f";
    public const string CLASS_MISSION_ITEM_VO = "g";
    public const string CLASS_NPC_ACTOR_VO = "h";
    public const string CLASS_RANDOM_TARGET_CREATE_VO = "i";
    public const string CLASS_THROW_ABLE_BLOCK_VO = "j";

    private static readonly Dictionary<string, Func<BuildingStuffVoBasic>> makers = new Func<BuildingStuffVoBasic>[]
    {
        () => new BuildingStuffVoBasic(),
        () => new ActorVo(),
        () => new BlackCoverVo(),
        () => new ChestVo(),
        () => new DoorStuffVo(),
        () => new LightSwitchVo(),
        () => new MissionItemVo(),
        () => new NPCActorVo(),
        () => new RandomTargetCreateVo(),
        () => new ThrowableBlockVo(),
    }.ToDictionary(make => make().GetVoClassName());

    public static BuildingStuffVoBasic? GetVoByClassName(string? name)
    {
        if (name != null && makers.TryGetValue(name, out var make)) return make();

        Log.Error("Can't find building stuff vo by name: " + name);
        return null;
    }
}
