namespace KeepTheLamp;

/// <summary>Puts a body that can be searched in the place of a fallen zombie, and beside it what it carried for somebody.</summary>
public sealed class ZombieDieBodyTurnToChestBD : ActorTask<ZombieObjectHolder>
{
    protected override TreeStatus OnUpdate()
    {
        LeaveBody(holder.DiedBodyChestPrefab!);
        holder.HandleDieFinish();

        var carried = holder.meta.dropMissionItemID;
        if (!GlobalConfig.IsDefenceNight && carried != "" && !VoManger.instance.gameVo.IsHaveTalkHistory(carried))
            ActiveSceneMissionItem.Drop(carried, Transform.Position);
        return TreeStatus.Success;
    }

    private void LeaveBody(ObjectTemplate template)
    {
        var body = template.Copy(localPosition: Transform.Position);
        body.Transform.LocalScale = Transform.LocalScale;
        body.GetComponent<FallenPose>()?.TakeLaneOf(SceneObject);
        if (GlobalConfig.IsDefenceNight && body.GetComponent<SceneZombieDiedChest>() is { } chest) chest.DFId = holder.entityInfo!.ID;
        body.GetComponent<SceneActiveCreateStuffBasic>()!.FirstTimeCreate();
    }
}
