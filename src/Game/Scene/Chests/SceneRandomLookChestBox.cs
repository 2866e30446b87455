namespace KeepTheLamp;

/// <summary>A place where one of several chests stands: the same one at every visit.</summary>
public sealed class SceneRandomLookChestBox : ScenePassiveStuff<RandomTargetCreateVo>
{
    public ObjectTemplate[] subItemPrefabArray = [];

    // With a suffix, since the chest itself has a record under the plain id.
    protected override string GetSubID() => ID + "_R";

    protected override void Initialize(bool isFirstTimeCreate)
    {
        if (GlobalConfig.IsStoryMode) return;

        var template = subItemPrefabArray.Length == 0 ? null
            : isFirstTimeCreate ? GeneralUtils.GetRandomElementInArray(subItemPrefabArray)
            : MetaPrefabPath.instance.GetTemplate(Vo.targetPrefabID);
        if (template?.Copy(SceneObject.Parent, Transform.LocalPosition).GetComponent<SceneChestBox>() is { } chest)
        {
            Vo.targetPrefabID = chest.prefabID;
            chest.ID = ID;
        }
        SceneObject.Destroy();
    }
}
