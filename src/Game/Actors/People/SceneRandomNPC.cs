namespace KeepTheLamp;

/// <summary>
/// The place of a random person in a building: somebody whom the hero hasn't met in this run, and the same one at every later visit.
/// </summary>
public sealed class SceneRandomNPC : ScenePassiveCreateStuffBasic
{
    /// <summary>The only person who can be in several buildings of a run.</summary>
    private const string Pedlar = "NPC01";

    // With a suffix, since the person has a record under the plain id.
    protected override string GetSubID() => ID + "_R";

    protected override BuildingStuffVoBasic CreateNewVo() => new RandomTargetCreateVo();

    protected override bool CanRead(BuildingStuffVoBasic record) => record is RandomTargetCreateVo;

    protected override void Initialize(bool isFirstTimeCreate)
    {
        var record = (RandomTargetCreateVo)ownRecord;
        if (isFirstTimeCreate) record.targetPrefabID = DrawStranger();

        var visitor = MetaPrefabPath.instance.GetTemplate(record.targetPrefabID)!
            .Copy(SceneObject.Parent, Transform.LocalPosition).GetComponent<NPCObjectHolder>()!;
        (visitor.isPreRoomZombie, visitor.uniqueMarker) = (true, ID);
        SceneObject.Destroy();
    }

    private static string DrawStranger()
    {
        var met = Current.Run.alreadyUsedNpcIDList;
        var strangers = GlobalConfig.RANDOM_NPC_META_ID_ARRAY.Except(met).ToList();
        if (strangers.Count == 0) return Pedlar;

        met.Add(strangers[Dice.Range(0, strangers.Count)]);
        return met[^1];
    }
}
