namespace KeepTheLamp;

/// <summary>
/// Makes the body that can be searched, and drops a mission item if the zombie has one. This is done before the fall,
/// so that nothing is lost when the player leaves in the middle of it. The body is hidden until the fall is over.
/// </summary>
public sealed class ZombieLeaveRemains : ActorTask<ZombieObjectHolder>
{
    public Shared<SceneObject> body;

    protected override TreeStatus OnUpdate()
    {
        body.Value = MakeBody();
        var carried = holder.meta.dropMissionItemID;
        // An item of a mission that was found is noted in the history of talks.
        if (!GlobalConfig.IsDefenceNight && carried != "" && !Current.Run.IsHaveTalkHistory(carried))
            ActiveSceneMissionItem.Drop(carried, Transform.Position);
        return TreeStatus.Success;
    }

    private SceneObject MakeBody()
    {
        var made = holder.DiedBodyChestPrefab!.Copy(localPosition: Transform.Position);
        made.Transform.LocalScale = Transform.LocalScale;
        if (GlobalConfig.IsDefenceNight && made.GetComponent<SceneZombieDiedChest>() is { } chest)
        {
            chest.DFId = holder.entityInfo!.ID;
            DFGameMgr.Instance.AddChest(chest);
        }
        made.GetComponent<SceneActiveCreateStuffBasic>()!.FirstTimeCreate();
        made.SetActive(false);
        return made;
    }
}
