namespace KeepTheLamp;

/// <summary>Makes sure that what outlives all scenes is there, and that no dialog of the last one is.</summary>
public sealed class MainSceneLogic : Component
{
    protected override void OnCreate()
    {
        Provide("MainLoop", "ServerGame/Prefabs/Base/MainLoop");
        Provide("Canvas/NetworkLoading", "Prefab/GUI/SceneUI/GameScene/Canvas");
        SceneObject.FindActive("DialogTest")?.Destroy();
        QBDialogManger.Instance.Clear();
    }

    private static void Provide(string path, string template)
    {
        if (SceneObject.FindActive(path) == null) Resources.Load<ObjectTemplate>(template)?.Copy();
    }
}
